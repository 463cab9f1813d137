import { build } from './build';
import { getItem } from './storage/storedItems';

/** The address of the service, and a page for developers to open in web views instead of the usual one. */
export const apiHostConfig = { host: build.apiUrl, version: 'v3', webViewUrl: '' };

/** Services on the developer's own network have no certificate. */
const localHost = /^(localhost|[\d.]+)(:|$)/;

/** In development builds a developer can change all three on the phone; the next start uses them. */
export async function setApiHost() {
  if (build.environment !== 'development') return;
  const host = await getItem('apiHost');
  if (host) apiHostConfig.host = host.includes('://') ? host : `${localHost.test(host) ? 'http' : 'https'}://${host}`;
  apiHostConfig.version = (await getItem('apiVersion')) || apiHostConfig.version;
  apiHostConfig.webViewUrl = (await getItem('webViewUrl')) || apiHostConfig.webViewUrl;
}
