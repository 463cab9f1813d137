import type { FastifyRequest } from 'fastify';

/** The service's own files and endpoints get their whole address, as whoever asks reaches them. */
export const withWholeAddresses = ({ protocol, host }: FastifyRequest, json: string) =>
  json.replace(/"\/(pictures|videos|pages|v3)\//g, `"${protocol}://${host}/$1/`);
