import { randomUUID } from 'node:crypto';
import type { FastifyInstance, InjectOptions } from 'fastify';
import { afterAll, beforeAll, beforeEach, vi } from 'vitest';
import { openSession } from './account/account';
import { resetService } from './desk';
import { createServer } from './server';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH';

/** Runs the service for a file of tests, and resets it for each of them. Time goes on only with `wait`. */
export function serveTests() {
  let server: FastifyInstance;
  beforeAll(async () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    server = await createServer();
  });
  beforeEach(resetService);
  afterAll(() => server.close());

  const inject = (request: InjectOptions) => server.inject(request);
  return {
    inject,
    wait: (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000),
    /** Asks the API as a signed-in customer. */
    async ask(userId: string, method: Method, url: string, payload?: object, key: string = randomUUID()) {
      const headers = { 'x-access-token': openSession(userId).token, 'idempotency-key': key };
      const answer = await inject({ method, url: `/v3${url}`, payload, headers });
      return { status: answer.statusCode, body: answer.json() };
    },
  };
}
