import { build } from './build';
import { getItem } from './storedItems';

/** Where the service is, and a page that web views show in place of their own. */
export const apiHostConfig = { host: build.apiUrl, version: 'v3', webViewUrl: '' };

/** A service on the developer's own network has no certificate. */
const isNearby = /^(localhost|[\d.]+)(:|$)/;

/** In development builds a developer can set all three on the phone; that counts from the next start. */
export async function setApiHost() {
  if (build.environment !== 'development') return;
  const host = await getItem('apiHost');
  if (host) apiHostConfig.host = host.includes('://') ? host : `${isNearby.test(host) ? 'http' : 'https'}://${host}`;
  apiHostConfig.version = (await getItem('apiVersion')) || apiHostConfig.version;
  apiHostConfig.webViewUrl = (await getItem('webViewUrl')) || apiHostConfig.webViewUrl;
}
