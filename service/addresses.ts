import type { FastifyRequest } from 'fastify';

/**
 * Browsers resolve every sub-domain of "localhost" to this machine, and treat each as a site of its own.
 * The service's pages use that to be separate from the app; with a network address all is on one site.
 */
const onSite = (site: string, host: string) => host.replace(/^([\w.]+\.)?localhost/, `${site}localhost`);
const siteOfPage = (name: string) => (name === 'elsewhere' ? 'elsewhere.' : 'pages.zorbin.');

export const getPageHost = (name: string, host: string) => onSite(siteOfPage(name), host);

/** Wallets have a site of their own, as they belong to other companies. */
export const getWalletHost = (host: string) => onSite('wallets.', host);

/** Photos have a site of their own too, because their uploads bring no access token. */
const getPhotoHost = (host: string) => onSite('photos.', host);

/** Completes the addresses of the service's files, endpoints and pages with the host that the client has used. */
export const withWholeAddresses = ({ protocol, host }: Pick<FastifyRequest, 'protocol' | 'host'>, text: string) =>
  text
    .replace(/"\/pages\/([\w/]+)/g, (_, name: string) => `"${protocol}://${getPageHost(name, host)}/pages/${name}`)
    .replace(/"\/\/wallets\b/g, `"${protocol}://${getWalletHost(host)}`)
    .replace(/"\/\/photos\b/g, `"${protocol}://${getPhotoHost(host)}`)
    .replace(/"\/(pictures|videos|v3|s)\//g, `"${protocol}://${onSite('', host)}/$1/`);
