import { build } from './build';

/** Apps that a customer pays with. */
const wallets = ['momo', 'zalopay', 'vnpay', 'viettelmoney', 'appotapay'];
const outsideSchemes = ['tel', 'mailto', 'sms', 'market', 'itms-apps', ...wallets];

/** Whether the app may show a page: over TLS, or the local service's own. */
export const isPageAddress = (url: string) => url.startsWith('https://') || url.startsWith(`${build.apiUrl}/`);

/** Whether the app may hand an address to other apps. */
export const mayLeaveApp = (url: string) => isPageAddress(url) || outsideSchemes.includes(url.split(':', 1)[0]?.toLowerCase() ?? '');
