import { apiHostConfig } from './apiHost';
import { build } from './build';

const outsideSchemes = ['tel', 'mailto', 'sms', 'market', 'itms-apps'];
/** The schemes of wallets. */
const wallets = ['momo', 'zalopay', 'vnpay', 'f5smartaccount', 'viettelmoney', 'appotapay'];

function parse(text: string) {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}

const isDevelopment = () => build.environment === 'development';
const isTestPage = ({ host }: URL) => isDevelopment() && host === parse(apiHostConfig.webViewUrl)?.host;

/** The local service, whose pages are on sub-domains of "localhost", and the page that a developer has set. Both may be without TLS. */
const isLocal = (url: URL) => isDevelopment() && (url.host === parse(build.apiUrl)?.host || url.hostname.endsWith('.localhost') || isTestPage(url));

/** Whether the app may open a web page: one with TLS, or a local one. */
export function isPageAddress(text: string) {
  const url = parse(text);
  return url?.protocol === 'https:' || (url?.protocol === 'http:' && isLocal(url));
}

/** Whether an address has the same scheme, host and port as a page, and a path that begins with the page's path. */
export function isWithinPage(text: string, page: string) {
  const [url, top] = [parse(text), parse(page)];
  return isPageAddress(text) && url?.origin === top?.origin && (url?.pathname.startsWith(top?.pathname ?? '') ?? false);
}

/** Whether a page is the service's own. Such pages learn who the customer is, and may call the app. */
export function isServicePage(text: string) {
  const url = parse(text);
  return url !== undefined && isPageAddress(text) && (url.hostname.endsWith(`.${build.webDomain}`) || isTestPage(url) || isOnApiHost(url));
}

/** By its network address the local service has no sub-domains for its pages. On Android a page's messages name only its origin. */
const isOnApiHost = ({ host, pathname }: URL) => isDevelopment() && host === parse(build.apiUrl)?.host && /^\/(pages\/|$)/.test(pathname);

/** Whether a page is on the host of `start` and its path has one of these endings. The query doesn't count: any page can write anything there. */
export function hasReached(text: string, start: string, endings: readonly string[]) {
  const url = parse(text);
  return url !== undefined && url.host === parse(start)?.host && endings.some((ending) => url.pathname.endsWith(ending));
}

/** Whether the app may hand an address to other apps. */
export const mayLeaveApp = (text: string) => isPageAddress(text) || hasScheme(text, outsideSchemes);

/** Whether an address opens a wallet. Only payments use this: a link from elsewhere must not open one. */
export const isWalletAddress = (text: string) => isPageAddress(text) || hasScheme(text, wallets);

const hasScheme = (text: string, schemes: readonly string[]) => schemes.includes(text.split(':', 1)[0]?.toLowerCase() ?? '');
