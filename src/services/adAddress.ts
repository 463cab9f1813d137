import { apiHostConfig } from '@/platform/apiHost';

/** Calls an advertiser's address and returns whether that worked. Only the service's own host gets the access token. */
export async function callAdAddress(address: string, token = '') {
  const isOwn = address.startsWith(`${apiHostConfig.host}/`);
  try {
    const { status, type } = await fetch(address, isOwn ? { headers: { 'x-access-token': token } } : { mode: 'no-cors', credentials: 'omit' });
    // For another host the browser hides the status and only shows that there was an answer.
    return status === 200 || type === 'opaque';
  } catch {
    return false;
  }
}
