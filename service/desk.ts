import { readFileSync } from 'node:fs';
import type { FastifyInstance } from 'fastify';
import { account, openSession } from './account';
import { addAppLine } from './apps';
import { type Area, type Control, defineArea, deskGroups } from './area';
import { areas } from './areas';
import { outbox } from './outbox';
import { refuse } from './refuse';
import { vendors } from './vendors';

type Entry = { readonly at: string; readonly method: string; readonly path: string; readonly status: number; readonly milliseconds: number };

/** What belongs to no subject: the log of requests, and how the network behaves. */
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
      { kind: 'choice', field: 'failure', label: 'Answer with an error', options: ['none', '500', '422', '404', 'empty body'] },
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

const page = new URL('./desk.html', import.meta.url);
const deskAreas = () => [network, ...areas];

/** Puts the seed data back. */
export function resetService() {
  for (const area of deskAreas()) area.reset();
}

/** This machine by its own names or by a number: a page elsewhere can make any other name lead here. */
const isOwnHost = (host = '') => /^((.+\.)?localhost|[\d.]+|\[[\da-f:]+\])(:\d+)?$/i.test(host);

export function addDesk(server: FastifyInstance) {
  server.addHook('onRequest', async ({ url, method, headers }) => {
    if (!url.startsWith('/desk')) return;
    const isPressedElsewhere = method !== 'GET' && headers['sec-fetch-site'] === 'cross-site';
    if (isPressedElsewhere || !isOwnHost(headers.host)) refuse(403, 'The desk is for this machine alone.');
  });

  server.get('/desk', (_, reply) => reply.type('text/html').send(readFileSync(page, 'utf8')));
  server.get('/desk/outbox', () => outbox.state.messages);
  server.get('/desk/log', () => network.state.log);
  server.get('/desk/calls', () => vendors.state.calls);

  server.post('/desk/reset', () => {
    resetService();
    return { result: 'success' };
  });

  server.get('/desk/customers', () => [...account.state.users.values()]);
  server.post<{ Body: { userId: string } }>('/desk/session', ({ body }) => openSession(body.userId));

  server.get('/desk/controls', () => {
    const controls = deskAreas().flatMap(({ name: area, state, desk }) =>
      desk.map((control) => ({ ...control, area, id: getId(control), ...('field' in control && { value: readField(state, control.field) }) })),
    );
    return Object.entries(deskGroups).map(([id, name]) => ({ id, name, controls: controls.filter(({ group }) => group === id) }));
  });

  server.post<{ Params: { area: string; id: string }; Body: { value?: unknown } | null }>('/desk/controls/:area/:id', async ({ params, body }) => {
    const area = deskAreas().find(({ name }) => name === params.area);
    const control = area?.desk.find((one) => getId(one) === params.id);
    if (!area || !control) refuse(404, `The desk has no control ${params.area}/${params.id}`);
    if (control.kind === 'button') await control.press();
    else {
      Object.assign(area.state, { [control.field]: toValue(control, body?.value) });
      area.onDeskChange?.(control.field);
    }
    return { result: 'success' };
  });

  addAppLine(server);
}

const getId = (control: Control) => ('field' in control ? control.field : control.id);
const readField = (state: object, field: string) => (state as Record<string, unknown>)[field];

function toValue(control: Exclude<Control, { kind: 'button' }>, value: unknown) {
  if (control.kind === 'toggle') return value === true;
  if (control.kind === 'number') return Number(value) || 0;
  if (control.kind === 'json') return typeof value === 'object' && value !== null ? value : refuse(422, `${control.label} must be a record.`);
  const text = String(value ?? '');
  if (control.kind === 'choice' && !control.options.includes(text)) refuse(422, `${control.label}: ${control.options.join(', ')}`);
  return text;
}
