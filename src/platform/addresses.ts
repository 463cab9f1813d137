import { apiHostConfig } from './apiHost';
import { build } from './build';

const outsideSchemes = ['tel', 'mailto', 'sms', 'market', 'itms-apps'];
/** Apps that a customer pays with. */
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

/** The local service, whose pages lie on sub-domains of "localhost", and the page that a developer tries. Both do without TLS. */
const isLocal = (url: URL) => isDevelopment() && (url.host === parse(build.apiUrl)?.host || url.hostname.endsWith('.localhost') || isTestPage(url));

/** Whether the app may show a page: over TLS, or a local one. */
export function isPageAddress(text: string) {
  const url = parse(text);
  return url?.protocol === 'https:' || (url?.protocol === 'http:' && isLocal(url));
}

/** Whether a page belongs to another: it lies on the same site, at or below its path. */
export function isWithinPage(text: string, page: string) {
  const [url, top] = [parse(text), parse(page)];
  return isPageAddress(text) && url?.origin === top?.origin && (url?.pathname.startsWith(top?.pathname ?? '') ?? false);
}

/** Whether a page is the service's own. Such pages learn who the customer is, and may call the app. */
export function isServicePage(text: string) {
  const url = parse(text);
  return url !== undefined && isPageAddress(text) && (url.hostname.endsWith(`.${build.webDomain}`) || isTestPage(url));
}

/** Whether the app may hand an address to other apps. */
export const mayLeaveApp = (text: string) => isPageAddress(text) || hasScheme(text, outsideSchemes);

/** Whether an address leads to a wallet. Only a payment opens one, never a link that came from elsewhere. */
export const isWalletAddress = (text: string) => isPageAddress(text) || hasScheme(text, wallets);

const hasScheme = (text: string, schemes: readonly string[]) => schemes.includes(text.split(':', 1)[0]?.toLowerCase() ?? '');
