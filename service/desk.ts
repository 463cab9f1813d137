import type { IncomingHttpHeaders } from 'node:http';
import { fileURLToPath } from 'node:url';
import { isDeepStrictEqual } from 'node:util';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { account } from './account/account';
import { takeUpSessions } from './account/keptSessions';
import { addAppEvents } from './app/apps';
import { type Area, type Control, defineArea, deskGroups } from './area';
import { areas } from './areas';
import { outbox } from './outside/outbox';
import { vendors } from './outside/vendors';
import { refuse } from './refuse';

type Entry = { readonly at: string; readonly method: string; readonly path: string; readonly status: number; readonly milliseconds: number };

/** What doesn't belong to an area: the log of requests, and the simulated network. */
type NetworkState = { log: Entry[]; delay: number; failure: string; failingPath: string; isOffline: boolean; costlyAnswer: string };

export const costlyAnswers = ['as usual', 'with 500', 'with 503', 'with an empty body', 'by a broken line', 'after 75 seconds'] as const;

export const network: Area<NetworkState> = defineArea({
  name: 'network',
  seed: () => ({ log: [], delay: 0, failure: 'none', failingPath: '', isOffline: false, costlyAnswer: costlyAnswers[0] }),
  routes: () => undefined,
  desk: {
    trouble: [
      { kind: 'toggle', field: 'isOffline', label: 'No network', hint: 'The line is cut' },
      { kind: 'number', field: 'delay', label: 'Slow answers (milliseconds)' },
      { kind: 'choice', field: 'failure', label: 'Answer with an error', options: ['none', '500', '422', '404', 'empty body', 'half an answer'] },
      {
        kind: 'text',
        field: 'failingPath',
        label: 'Only requests whose address contains',
        hint: 'Others are neither cut, nor slow, nor answered with an error',
      },
      {
        kind: 'choice',
        field: 'costlyAnswer',
        label: 'Orders are made, but answered',
        options: costlyAnswers,
        hint: 'So are bookings, gifts and coupons',
      },
    ],
  },
});

const pageFolder = fileURLToPath(new URL('./desk', import.meta.url));
const deskAreas = () => [network, ...areas];

/** The original values of settings that were changed at the desk, by area and field. */
const usualValues = new Map<string, unknown>();

/** Resets all areas to their seed data. */
export function resetService() {
  for (const area of deskAreas()) area.reset();
  usualValues.clear();
}

/** Only names of this machine and IP addresses: foreign pages could make any other name lead here. */
const isOwnHost = (host = '') => /^((.+\.)?localhost|[\d.]+|\[[\da-f:]+\])(:\d+)?$/i.test(host);

/** Browsers say how a page is related to the address only where that is this machine. To others they name the page's origin. */
const isForeignPage = ({ 'sec-fetch-site': site, origin, host }: IncomingHttpHeaders) =>
  site ? site === 'cross-site' : origin !== undefined && origin !== `http://${host}`;

export function addDesk(server: FastifyInstance) {
  // The route counts, not the address as it was typed: "/%64esk" leads to the desk too.
  server.addHook('onRequest', async ({ routeOptions, method, headers }) => {
    if (!routeOptions.url?.startsWith('/desk')) return;
    if ((method !== 'GET' && isForeignPage(headers)) || !isOwnHost(headers.host)) refuse(403, 'The desk is for this machine alone.');
  });

  server.register(fastifyStatic, { root: pageFolder, prefix: '/desk/page/', decorateReply: false, cacheControl: false });
  server.get('/desk', (_, reply) => reply.sendFile('desk.html', pageFolder));
  server.get('/desk/outbox', () => outbox.state.messages);
  server.get('/desk/log', () => network.state.log);
  server.get('/desk/calls', () => vendors.state.calls);

  server.post('/desk/reset', () => {
    const { sessions, accessTokens } = account.state;
    resetService();
    takeUpSessions({ sessions, accessTokens });
    return { result: 'success' };
  });

  server.get('/desk/customers', () => [...account.state.users.values()]);

  server.get('/desk/controls', () => {
    const controls = deskAreas().flatMap((area) =>
      area.desk.map((control) => ({ ...control, area: area.name, id: getId(control), ...readSetting(area, control) })),
    );
    return Object.entries(deskGroups).map(([id, group]) => ({ id, ...group, controls: controls.filter((control) => control.group === id) }));
  });

  server.post<{ Params: { area: string; id: string }; Body: { value?: unknown } | null }>('/desk/controls/:area/:id', async ({ params, body }) => {
    const area = deskAreas().find(({ name }) => name === params.area);
    const control = area?.desk.find((one) => getId(one) === params.id);
    if (!area || !control) refuse(404, `The desk has no control ${params.area}/${params.id}`);
    if (control.kind === 'button') {
      const told = await control.press();
      return { result: 'success', ...(typeof told === 'string' && { message: told }) };
    }
    const value = toValue(control, body?.value);
    const key = `${area.name}/${control.field}`;
    if (!usualValues.has(key)) usualValues.set(key, readField(area.state, control.field));
    Object.assign(area.state, { [control.field]: value });
    area.onDeskChange?.(control.field);
    return { result: 'success' };
  });

  addAppEvents(server);
}

const getId = (control: Control) => ('field' in control ? control.field : control.id);
const readField = (state: object, field: string) => (state as Record<string, unknown>)[field];

/** The value of a setting, and its original value if it was changed. */
function readSetting({ name, state }: Area, control: Control) {
  if (control.kind === 'button') return {};
  const value = readField(state, control.field);
  const usual = usualValues.get(`${name}/${control.field}`) ?? value;
  return { value, ...(!isDeepStrictEqual(value, usual) && { usual }) };
}

function toValue(control: Exclude<Control, { kind: 'button' }>, value: unknown) {
  if (control.kind === 'toggle') return value === true;
  if (control.kind === 'number') return Number(value) || 0;
  if (control.kind === 'json') return typeof value === 'object' && value !== null ? value : refuse(422, `${control.label} must be a record.`);
  const text = String(value ?? '');
  if (control.kind === 'choice') {
    const options = Array.isArray(control.options) ? control.options : Object.keys(control.options);
    if (!options.includes(text)) refuse(422, `${control.label}: ${options.join(', ')}`);
  }
  return text;
}
