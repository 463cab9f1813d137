import type { FastifyRequest } from 'fastify';

/**
 * Browsers find every sub-domain of "localhost" on this machine, each one a site of its own.
 * The service's pages lie on theirs, apart from the app; under a network address all is one.
 */
const onSite = (site: string, host: string) => host.replace(/^([\w.]+\.)?localhost/, `${site}localhost`);
const siteOfPage = (name: string) => (name === 'elsewhere' ? 'elsewhere.' : 'pages.zorbin.');

export const getPageHost = (name: string, host: string) => onSite(siteOfPage(name), host);

/** Wallets are nobody's but their makers'. */
export const getWalletHost = (host: string) => onSite('wallets.', host);

/** Photos are kept outside, too: whoever uploads there shows no token. */
const getPhotoHost = (host: string) => onSite('photos.', host);

/** The service's own files, endpoints and pages get their whole address, as whoever asks reaches them. */
export const withWholeAddresses = ({ protocol, host }: FastifyRequest, text: string) =>
  text
    .replace(/"\/pages\/([\w/]+)/g, (_, name: string) => `"${protocol}://${getPageHost(name, host)}/pages/${name}`)
    .replace(/"\/\/wallets\b/g, `"${protocol}://${getWalletHost(host)}`)
    .replace(/"\/\/photos\b/g, `"${protocol}://${getPhotoHost(host)}`)
    .replace(/"\/(pictures|videos|v3)\//g, `"${protocol}://${onSite('', host)}/$1/`);
