import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Repeats follow within moments, so older answers are dropped. */
const MOST_ANSWERS = 100;

/**
 * Browsers and phones send a request again by themselves after a broken connection.
 * A route that costs money does its work only once: the repeated request gets the first one's answer.
 */
export function answerRepeats(api: FastifyInstance) {
  const answers = new Map<string, { readonly status: number; readonly body: unknown }>();
  const getKey = ({ headers, routeOptions }: FastifyRequest) =>
    routeOptions.config.costs && headers['idempotency-key'] ? `${headers['x-access-token']} ${headers['idempotency-key']}` : undefined;

  api.addHook('preHandler', async (request, reply) => {
    const answer = answers.get(getKey(request) ?? '');
    if (answer) return reply.status(answer.status).type('application/json').send(answer.body);
  });
  api.addHook('onSend', async (request, reply, body) => {
    const key = getKey(request);
    if (!key || answers.has(key)) return;
    answers.set(key, { status: reply.statusCode, body });
    const [oldest = ''] = answers.keys();
    if (answers.size > MOST_ANSWERS) answers.delete(oldest);
  });
}
