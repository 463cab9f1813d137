import type { FastifyInstance, FastifyRequest } from 'fastify';
import { findCaller } from './account/account';
import { type Area, defineArea } from './area';
import { refuse } from './refuse';

/** Repeats follow soon, so older answers are dropped. */
const MOST_ANSWERS = 100;

type Answer = { readonly status: number; readonly body: string };

/** The answers to requests that cost money, by customer and key. */
export const repeats: Area<{ readonly answers: Map<string, Answer> }> = defineArea({
  name: 'repeats',
  seed: () => ({ answers: new Map() }),
  routes: () => undefined,
});

const getKey = (request: FastifyRequest) => `${findCaller(request)?.id} ${request.headers['idempotency-key']}`;

/** What the customer got for an earlier request with the same key. */
const findAnswer = (request: FastifyRequest) => (request.headers['idempotency-key'] ? repeats.state.answers.get(getKey(request)) : undefined);

/** The id of the booking that was made with the key of this request. */
export const findMadeId = (request: FastifyRequest): string | undefined => JSON.parse(findAnswer(request)?.body ?? '{}').id;

/**
 * Browsers and phones send a request again by themselves after a broken connection, and so does a customer who presses again.
 * A route that costs money does its work only once: the repeated request gets the first one's answer. What was refused can be tried again.
 */
export function answerRepeats(api: FastifyInstance) {
  api.addHook('preHandler', async (request, reply) => {
    if (!request.routeOptions.config.costs) return;
    if (!request.headers['idempotency-key']) refuse(400, 'A request that costs something needs a key.', 'NO_KEY');
    const answer = findAnswer(request);
    if (answer) return reply.status(answer.status).type('application/json').send(answer.body);
  });
  api.addHook('onSend', async (request, reply, body) => {
    if (!request.routeOptions.config.costs || reply.statusCode >= 400) return;
    const { answers } = repeats.state;
    const key = getKey(request);
    if (answers.has(key) || typeof body !== 'string') return;
    answers.set(key, { status: reply.statusCode, body });
    const [oldest = ''] = answers.keys();
    if (answers.size > MOST_ANSWERS) answers.delete(oldest);
  });
}
