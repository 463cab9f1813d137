import { apiHostConfig } from '@/platform/apiHost';

/** Calls an advertiser's address and tells whether it took note. Who is signed in is told to the service's own host alone. */
export async function callAdAddress(address: string, token = '') {
  const isOwn = address.startsWith(`${apiHostConfig.host}/`);
  try {
    const { status, type } = await fetch(address, isOwn ? { headers: { 'x-access-token': token } } : { mode: 'no-cors', credentials: 'omit' });
    // Of a stranger's host a browser only says that it answered.
    return status === 200 || type === 'opaque';
  } catch {
    return false;
  }
}
