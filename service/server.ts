import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { Readable } from 'node:stream';
import { setImmediate } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import fastifyStatic from '@fastify/static';
import fastify, { type FastifyError, type FastifyReply, type FastifyRequest } from 'fastify';
import { addMap } from './address/map/map';
import { addMapPicture } from './address/map/mapPicture';
import { withWholeAddresses } from './addresses';
import { areas } from './areas';
import { addChat } from './chat/chatTalk';
import { wait } from './clock';
import { addDesk, network } from './desk';
import { addDevServer } from './devServer';
import { checkFields } from './fieldKinds';
import { inLanguage, translateFor } from './language';
import { addRiderFeed } from './order/rides/feed';
import { getReport, hasSession } from './order/tracking';
import { allowOtherPorts } from './otherPorts';
import { addMailPages } from './outside/mails';
import { addShortLinks } from './outside/vendors';
import { addPages } from './pages/addPages';
import { addWalletPages } from './payment/wallets';
import { addBannerPictures } from './pictures/bannerPictures';
import { addCardPictures } from './pictures/cardPictures';
import { addDishPictures } from './pictures/dishPictures';
import { emojiFolder } from './pictures/pictures';
import { Refusal, refuse } from './refuse';
import { answerRepeats } from './repeats';
import { refuseOtherSockets } from './sockets';

const fonts = dirname(dirname(createRequire(import.meta.url).resolve('@fontsource/roboto/package.json')));
const videos = fileURLToPath(new URL('./pictures/videos', import.meta.url));

declare module 'fastify' {
  interface FastifyContextConfig {
    /** The route creates something that costs money: the desk can make its answers get lost. */
    costs?: boolean;
  }
}

type Options = {
  /** The folder with the built browser app, which is served too. */
  readonly appFolder?: string;
  /** The port of the bundler that serves the app during development. */
  readonly devServerPort?: number;
};

/** The whole local service. */
export async function createServer({ appFolder, devServerPort }: Options = {}) {
  const server = fastify({
    forceCloseConnections: true,
    // The address of a picture names all that is on it.
    routerOptions: { ignoreTrailingSlash: true, maxParamLength: 500 },
  });

  server.setErrorHandler((error, request, reply) => {
    const refusal = toRefusal(error);
    return reply.status(refusal.status).send(translateFor(request, refusal.body));
  });

  // The app sends a content type even without a body.
  server.addContentTypeParser('application/json', { parseAs: 'string' }, async (_: unknown, body: string) => readRecord(body));
  server.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, async (_: unknown, body: string) =>
    Object.fromEntries(new URLSearchParams(body)),
  );

  addDesk(server);
  addRiderFeed(server, { hasSession, getReport });
  addChat(server, () => network.state);
  addMap(server);
  addMapPicture(server);
  addDishPictures(server);
  addCardPictures(server);
  addBannerPictures(server);
  addShortLinks(server);
  addPages(server);
  addMailPages(server);
  addWalletPages(server);
  await server.register(fastifyStatic, { root: emojiFolder, prefix: '/pictures/', maxAge: '30d', immutable: true });
  await server.register(fastifyStatic, { root: videos, prefix: '/videos/', decorateReply: false });
  await server.register(fastifyStatic, {
    root: fonts,
    prefix: '/fonts/',
    decorateReply: false,
    maxAge: '30d',
    // A page inside the app has no origin, so browsers need this permission to load fonts for it.
    setHeaders: (reply) => reply.setHeader('Access-Control-Allow-Origin', '*'),
  });

  await server.register(
    async (api) => {
      allowOtherPorts(api);
      api.addHook('onRequest', misbehave);
      api.addHook('onResponse', async (request, reply) => {
        // Queries can contain a password, so the log leaves them out.
        const [path = ''] = request.url.split('?');
        if (path.startsWith('/v3/vendors/')) return;
        network.state.log.unshift({
          at: new Date().toISOString(),
          method: request.method,
          path,
          status: reply.statusCode,
          milliseconds: Math.round(reply.elapsedTime),
        });
        network.state.log.length = Math.min(network.state.log.length, 500);
      });
      api.addHook('onSend', async (_, reply) => void reply.header('Cache-Control', 'no-store'));
      checkFields(api);
      answerRepeats(api);
      api.addHook('onSend', loseAnswer);
      api.addHook('onSend', async (request, _, body) => (typeof body === 'string' ? withWholeAddresses(request, body) : body));
      api.addHook('onSend', breakOff);
      for (const area of areas) area.routes(api);
      api.setNotFoundHandler((request, reply) =>
        reply.status(404).send(new Refusal(404, 404, `No ${request.method} ${request.url.split('?')[0]} in any area of service/areas.ts`).body),
      );
    },
    { prefix: '/v3' },
  );

  if (devServerPort) {
    addDevServer(server, devServerPort);
    return server;
  }
  refuseOtherSockets(server);
  if (appFolder && existsSync(appFolder)) {
    await server.register(fastifyStatic, {
      root: appFolder,
      decorateReply: false,
      preCompressed: true,
      cacheControl: false,
      setHeaders: (reply, path) => reply.setHeader('Cache-Control', isNamedByContent(path) ? 'public, max-age=31536000, immutable' : 'no-cache'),
    });
  }
  return server;
}

/** Fastify refuses some requests itself, such as too large ones, with errors that have a status. */
function toRefusal(error: unknown) {
  if (error instanceof Refusal) return error;
  const { statusCode = 500, message = '' } = error as Partial<FastifyError>;
  if (statusCode < 500) return new Refusal(statusCode, statusCode, message);
  console.error(error);
  return new Refusal(500, 500, 'The service made a mistake.');
}

function readRecord(body: string): object {
  try {
    const record = JSON.parse(body || '{}');
    if (typeof record === 'object' && record !== null) return record;
  } catch {
    // Unreadable JSON is refused like any other wrong value.
  }
  return refuse(400, 'The body must be a JSON record.');
}

/** Browsers can cache such a file for ever, because its name changes with its content. Others are checked each time. */
const isNamedByContent = (path: string) => /[.-][0-9a-f]{32}\./.test(path);

/** Applies the desk's network settings to a request. */
async function misbehave(
  request: { url: string; raw: { socket: { destroy(): void } } },
  reply: { status(code: number): { send(body?: unknown): unknown } },
) {
  const { delay, failure, failingPath, isOffline } = network.state;
  if (!request.url.includes(failingPath)) return;
  if (delay > 0) await wait(delay);
  if (isOffline) {
    request.raw.socket.destroy();
    return reply;
  }
  if (failure === 'empty body') return reply.status(500).send('');
  if (Number(failure)) throw new Refusal(Number(failure), Number(failure), busy);
}

/** Cuts the line in the middle of an answer, if set at the desk. */
async function breakOff({ url, raw }: FastifyRequest, reply: FastifyReply, body: unknown) {
  const { failure, failingPath } = network.state;
  if (failure !== 'half an answer' || !url.includes(failingPath) || typeof body !== 'string') return body;
  reply.header('Content-Length', Buffer.byteLength(body));
  async function* sendHalf(answer: string) {
    yield answer.slice(0, answer.length / 2);
    await setImmediate();
    raw.socket.destroy();
  }
  return Readable.from(sendHalf(body));
}

/** Loses or changes the answer of a request that has created something, as set at the desk. */
async function loseAnswer(request: FastifyRequest, reply: FastifyReply, body: unknown) {
  const { costlyAnswer } = network.state;
  if (!request.routeOptions.config.costs || reply.statusCode >= 400) return body;
  if (costlyAnswer === 'after 75 seconds') await wait(75_000);
  if (costlyAnswer === 'by a broken line') request.raw.socket.destroy();
  if (costlyAnswer === 'with an empty body') return '';
  const status = Number(/\d{3}/.exec(costlyAnswer)?.[0]);
  if (!status) return body;
  reply.status(status);
  return JSON.stringify(translateFor(request, new Refusal(status, status, busy).body));
}

const busy = inLanguage('ZORBIN đang bận một chút. Bạn thử lại sau nhé.', 'ZORBIN is busy right now. Please try again later.');
