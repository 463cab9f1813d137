import { readFileSync } from 'node:fs';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { getPageHost, withWholeAddresses } from '../addresses';
import { inLanguage, translateFor } from '../language';
import { emoji } from '../pictures/pictures';
import { refuse } from '../refuse';
import { describeAdvertiser } from './advertiser';
import { describeChallenge } from './challenges';
import type { Page } from './page';
import { pages } from './pages';
import { describePrize } from './prize';

type Query = { Querystring: { language?: string; challengeId?: string; rewardId?: string; merchantId?: string } };

const readScript = (name: string) => readFileSync(new URL(`./${name}`, import.meta.url), 'utf8');

/** The service's pages have a domain of their own, so that a browser separates them from the app. */
export function addPages(server: FastifyInstance) {
  for (const script of ['bridge.js', 'tryBridge.js', 'tellResult.js']) {
    server.get(`/pages/${script}`, (_, reply) => reply.type('text/javascript').send(readScript(script)));
  }
  server.get('/pages/group-order.webp', (_, reply) => reply.redirect(emoji('🍲')));
  server.get<{ Params: { '*': string } } & Query>('/pages/*', (request, reply) => {
    const name = request.params['*'];
    const { language, challengeId, rewardId, merchantId } = request.query;
    const special: Readonly<Record<string, Page | undefined>> = {
      challenge: describeChallenge(challengeId),
      prize: describePrize(rewardId),
      advertiser: describeAdvertiser(merchantId),
    };
    const found = special[name] ?? pages[name] ?? refuse(404, 'There is no such page.');
    const host = getPageHost(name, request.host);
    if (host !== request.host) return reply.redirect(`${request.protocol}://${host}${request.url}`);
    return reply.type('text/html').send(withWholeAddresses(request, drawPage(request, found, language)));
  });
}

const languageTag = inLanguage('vi', 'en');

/** The page in the language of its address, or else in the browser's. */
export function drawPage(request: FastifyRequest, found: Page, language?: string) {
  const { picture, title, body, tag } = translateFor(request, { ...found, tag: languageTag }, language) as Record<keyof Page | 'tag', string>;
  return `<!doctype html>
<html lang="${tag}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="/pictures/1f35c.webp">
<script src="/pages/bridge.js" defer></script>
<link rel="stylesheet" href="/fonts/roboto/400.css">
<link rel="stylesheet" href="/fonts/roboto/500.css">
<style>
  html { scrollbar-width: none }
  body { margin: 0; font: 16px/1.5 Roboto, system-ui, sans-serif; color: #21272f; background: #fff }
  header { padding: 32px 24px 28px; text-align: center; background: linear-gradient(#e0f7f6, #fff) }
  img { height: 112px; border-radius: 12px }
  h1 { margin: 16px 0 0; font-size: 24px; font-weight: 500; line-height: 1.25; text-wrap: balance }
  main { max-width: 560px; margin: 0 auto; padding: 0 24px 40px }
  h2 { margin: 24px 0 4px; font-size: 17px; font-weight: 500 }
  p { margin: 0 0 12px; color: #44505c }
  /* A page with a single text. */
  p:only-child, p:has(+ form) { text-align: center; text-wrap: balance }
  p + form { margin-top: 24px }
  a { color: #239699 }
  label { display: block; margin: 0 0 16px; color: #44505c }
  input { box-sizing: border-box; width: 100%; height: 48px; margin-top: 4px; padding: 0 14px; font: inherit; border: 1px solid #d1d7e3; border-radius: 12px }
  button { width: 100%; height: 48px; font: inherit; font-weight: 500; color: #fff; background: #3ac5c9; border: 0; border-radius: 12px }
  button + button { margin-top: 8px }
  details { border-bottom: 1px solid #ebf0f5 }
  summary { display: flex; justify-content: space-between; padding: 16px 0; font-weight: 500; cursor: pointer }
  summary::after { content: '+'; font-size: 20px; line-height: 1.2; color: #7f8893 }
  [open] summary::after { content: '–' }
  pre { overflow: auto; margin: 8px 0 16px; padding: 12px; font-size: 13px; background: #f5f7fa; border-radius: 12px }
</style>
<header><img src="${picture}" alt=""><h1>${title}</h1></header>
<main>${body}</main>`;
}
