const KEY = 'zorbin.device';

/** Browsers have no id, so this creates one and stores it. */
export async function getDeviceUniqueId() {
  const known = localStorage.getItem(KEY);
  if (known) return known;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(KEY, made);
  return made;
}

/** The service's pages only support Android and iOS. */
export const system = { name: 'Android', version: '' };
