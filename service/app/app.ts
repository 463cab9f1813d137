import type { FastifyRequest } from 'fastify';
import type { ServerConfigs } from '../../src/model/app/serverConfigs';
import { getDistance, readPosition } from '../address/distance';
import { type Area, defineArea } from '../area';
import { inLanguage, translateFor } from '../language';
import { seedConfigs, seedConfigsOutside, seedKeywords, seedRemoteValues } from '../seed/configs';
import { tellApps } from './apps';

const CENTRE = { latitude: 10.7668822, longitude: 106.7255514 };
const RADIUS_IN_KM = 25;

type AppState = {
  configs: object;
  /** Replaces parts of `configs` in places without delivery. */
  configsOutside: object;
  keywords: object;
  remoteValues: object;
  isClosed: boolean;
};

/** The app's settings, the remote values, and the area of delivery. */
export const app: Area<AppState> = defineArea({
  name: 'app',

  seed: () => ({
    configs: seedConfigs(),
    configsOutside: seedConfigsOutside(),
    keywords: seedKeywords(),
    remoteValues: seedRemoteValues(),
    isClosed: false,
  }),

  routes(api) {
    api.get('/configs/user', (request) => {
      const { configs, configsOutside } = app.state;
      return translateFor(request, isServed(request) ? configs : { ...configs, ...configsOutside });
    });

    api.get('/configs/suggestion-keywords', (request) => translateFor(request, app.state.keywords));

    api.get('/service-availability', (request) => {
      if (app.state.isClosed) return translateFor(request, { availability: false, message: closed });
      return isServed(request) ? { availability: true, message: '' } : translateFor(request, { availability: false, message: tooFar });
    });

    /** All remote values as texts, as the real configuration service returns them. */
    api.post('/vendors/remote-values', (request) =>
      Object.fromEntries(
        Object.entries(translateFor(request, app.state.remoteValues) as object).map(([key, value]) => [
          key,
          typeof value === 'string' ? value : JSON.stringify(value),
        ]),
      ),
    );
  },

  desk: {
    trouble: [{ kind: 'toggle', field: 'isClosed', label: 'No deliveries anywhere', hint: 'The whole service is closed' }],
    configuration: [
      { kind: 'json', field: 'configs', label: 'The service’s configuration' },
      { kind: 'json', field: 'configsOutside', label: 'The same, outside the city' },
      { kind: 'json', field: 'remoteValues', label: 'Remote values and experiments' },
      { kind: 'json', field: 'keywords', label: 'Suggested words in the search' },
    ],
  },

  onDeskChange: (field) => tellApps(field === 'remoteValues' ? 'remoteValues' : 'configs', null),
});

const closed = inLanguage('ZORBIN đang tạm nghỉ, bạn quay lại sau nhé!', 'ZORBIN is taking a break. Please come back later!');
const tooFar = inLanguage('ZORBIN chưa giao đến khu vực này.', 'ZORBIN doesn’t deliver here yet.');

/** Whether the service delivers to the place in the request. Requests without a place are served. */
export function isServed(request: FastifyRequest) {
  const position = readPosition(request);
  return !position || getDistance(CENTRE, position) < RADIUS_IN_KM;
}

/** The settings as the app gets them, but with texts in both languages. */
export const getConfigs = () => app.state.configs as ServerConfigs;
