import { randomBytes, randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { markPhone, readPhone, tellApps } from '../app/apps';
import { type Area, defineArea } from '../area';
import { inLanguage } from '../language';
import { refuse } from '../refuse';
import { advertisers } from '../seed/advertisers';
import { seedConversion, seedInAppMessage, seedLink } from '../seed/marketing';
import { markSeen } from './marketing';

type Call = { readonly vendor: string; readonly operation: string; readonly values: readonly unknown[]; readonly at: number };
type Link = { readonly isDeferred: boolean; readonly data: object };

type VendorsState = {
  calls: readonly Call[];
  inAppMessage: object;
  linkData: object;
  conversion: object;
  readonly shortLinks: Map<string, object>;
  /** By phone: where the short link leads that was followed there, until the app starts. */
  readonly followedLinks: Map<string, object>;
  readonly knownPhones: Set<string>;
  /** The links by which phones came to the app. */
  readonly firstLinks: Map<string, object>;
  installedApps: string;
};

const MOST_CALLS = 1000;

/** The outside services that the app works with: it hears their calls, and speaks for them. */
export const vendors: Area<VendorsState> = defineArea({
  name: 'vendors',

  seed: () => ({
    calls: [],
    inAppMessage: seedInAppMessage(),
    linkData: seedLink(),
    conversion: seedConversion(),
    shortLinks: new Map(advertisers.map(({ merchantId }) => [merchantId, { deep_link_value: `zorbin://merchants/${merchantId}` }])),
    followedLinks: new Map(),
    knownPhones: new Set(),
    firstLinks: new Map(),
    installedApps: '',
  }),

  routes(api) {
    api.post<{ Body: readonly Call[] }>('/vendors/calls', (request) => {
      const { body } = request;
      const { state } = vendors;
      state.calls = [...body.toReversed(), ...state.calls].slice(0, MOST_CALLS);
      const seen = body.filter(({ operation }) => operation === 'logContentCardImpression').map(({ values }) => String(values[0]));
      if (seen.length > 0) markSeen(request, seen);
      return { result: 'success' };
    });

    /** A phone that starts the app hears how it came to it, and where a link that was followed leads. */
    api.post<{ Body: { deviceId: string } }>('/vendors/attribution', (request) => {
      const { state } = vendors;
      const { deviceId } = request.body;
      // An installed app knows nothing of the phone's browser: it gets the link that was followed last.
      const phone = readPhone(request) ?? [...state.followedLinks.keys()].at(-1) ?? '';
      const data = state.followedLinks.get(phone);
      const isFirstStart = !state.knownPhones.has(deviceId);
      const link: Link | null = data ? { isDeferred: isFirstStart, data } : null;
      state.knownPhones.add(deviceId);
      state.followedLinks.delete(phone);
      if (data && isFirstStart) state.firstLinks.set(deviceId, { ...data, af_status: 'Non-organic' });
      return { conversion: { ...state.conversion, ...state.firstLinks.get(deviceId) }, link };
    });

    api.post<{ Body: { userParams: object; channel: string; campaign?: string } }>('/vendors/short-links', ({ body }) => {
      const id = randomBytes(4).toString('hex');
      vendors.state.shortLinks.set(id, { ...body.userParams, af_channel: body.channel, campaign: body.campaign });
      return { id };
    });

    api.post<{ Body: readonly string[] }>('/vendors/installed-apps', ({ body }) => {
      const installed = vendors.state.installedApps.split(/[\s,]+/);
      return body.filter((name) => installed.includes(name));
    });
  },

  desk: {
    messages: [
      { kind: 'json', field: 'inAppMessage', label: 'Message over the app' },
      {
        kind: 'button',
        id: 'sendMessage',
        label: 'Show the message',
        press: () => tellApps('inAppMessage', vendors.state.inAppMessage),
      },
      { kind: 'json', field: 'linkData', label: 'Link of a campaign or a friend', hint: 'Or of a group order' },
      { kind: 'button', id: 'openLink', label: 'Follow this link', press: () => sendLink(false) },
      { kind: 'button', id: 'openDeferredLink', label: 'Follow it by installing the app', press: () => sendLink(true) },
    ],
    configuration: [
      { kind: 'json', field: 'conversion', label: 'How the phone came to the app' },
      { kind: 'text', field: 'installedApps', label: 'Installed apps that clone others', hint: 'By package: com.example.cloner1' },
    ],
  },

  onDeskChange(field) {
    if (field === 'conversion') tellApps('installConversion', vendors.state.conversion);
  },
});

const sendLink = (isDeferred: boolean) => tellApps('attributionLink', { isDeferred, data: vendors.state.linkData } satisfies Link);

/** Where short links lead: into the app, which learns on its start what they were for. */
export function addShortLinks(server: FastifyInstance) {
  server.get<{ Params: { id: string } }>('/s/:template/:id', (request, reply) => {
    const { shortLinks, followedLinks } = vendors.state;
    const phone = readPhone(request) ?? randomUUID();
    const link = shortLinks.get(request.params.id) ?? refuse(404, inLanguage('Link này không còn dùng được.', 'This link leads nowhere any more.'));
    followedLinks.set(phone, link);
    return reply.headers(markPhone(phone)).redirect('/');
  });
}
