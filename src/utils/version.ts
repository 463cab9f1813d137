function read(version: string) {
  // The service may send 3 for "3".
  const text = String(version);
  return /^\d+(\.\d+){0,2}$/.test(text) ? text.split('.').map(Number) : undefined;
}

/** Whether "2.9.0" is older than "2.23.4". A text that isn't a version is older than none. */
export function isOlderVersion(version: string, than = '') {
  const [own, other] = [read(version), read(than)];
  if (!own || !other) return false;
  const part = [0, 1, 2].find((index) => (own[index] ?? 0) !== (other[index] ?? 0)) ?? 0;
  return (own[part] ?? 0) < (other[part] ?? 0);
}
