import type { FastifyRequest } from 'fastify';

/** The service's own pictures and pages get their whole address, as whoever asks reaches them. */
export const withWholeAddresses = ({ protocol, host }: FastifyRequest, json: string) =>
  json.replace(/"\/(pictures|pages)\//g, `"${protocol}://${host}/$1/`);
