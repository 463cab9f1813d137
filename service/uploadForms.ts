import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Makes routes accept uploaded forms up to this size, in bytes. */
export function acceptForms(routes: FastifyInstance, bodyLimit: number) {
  routes.addContentTypeParser('multipart/form-data', { parseAs: 'buffer', bodyLimit }, async ({ headers }: FastifyRequest, body: Buffer) =>
    new Response(new Uint8Array(body), { headers: { 'Content-Type': headers['content-type'] ?? '' } }).formData(),
  );
}
