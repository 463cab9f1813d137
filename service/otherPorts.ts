import type { FastifyInstance } from 'fastify';

/** Allows requests from pages on other ports of this machine, because a developer may connect an app from there. */
export function allowOtherPorts(api: FastifyInstance) {
  api.addHook('onRequest', async ({ method, headers }, reply) => {
    if (!/^http:\/\/localhost:\d+$/.test(headers.origin ?? '')) return;
    reply.headers({
      'Access-Control-Allow-Origin': headers.origin,
      'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
      'Access-Control-Allow-Headers': 'content-type, x-access-token, x-client-version, x-client-variants, idempotency-key',
    });
    if (method === 'OPTIONS') return reply.status(204).send();
  });
}
