import type { FastifyInstance, FastifyRequest } from 'fastify';
import { refuse } from './refuse';

/** Makes routes accept uploaded forms up to this size, in bytes, and nothing else. */
export function acceptForms(routes: FastifyInstance, bodyLimit: number) {
  routes.removeAllContentTypeParsers();
  routes.addContentTypeParser('multipart/form-data', { parseAs: 'buffer', bodyLimit }, async ({ headers }: FastifyRequest, body: Buffer) =>
    new Response(new Uint8Array(body), { headers: { 'Content-Type': headers['content-type'] ?? '' } })
      .formData()
      .catch(() => refuse(400, 'This is no form.')),
  );
}
