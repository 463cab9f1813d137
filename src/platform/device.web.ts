const KEY = 'zorbin.device';

/** A browser has no number of its own: it gets one, and keeps it. */
export async function getDeviceUniqueId() {
  const known = localStorage.getItem(KEY);
  if (known) return known;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(KEY, made);
  return made;
}

/** Pages know two kinds of phones. */
export const system = { name: 'Android', version: '' };
