import { readText, writeText } from '@/platform/storage/storage';

const KEY = 'zorbin.device';

let id: Promise<string> | undefined;

/** Browsers have no id, so this creates one and stores it. Where the browser refuses to store it, it lasts until the page closes. */
export function getDeviceUniqueId() {
  id ??= findId();
  return id;
}

async function findId() {
  const known = await readText(KEY).catch(() => null);
  if (known) return known;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join('');
  await writeText(KEY, made).catch(() => undefined);
  return made;
}

/** The service's pages only support Android and iOS. */
export const system = { name: 'Android', version: '' };
