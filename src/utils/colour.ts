/** Adds a number to the red, green and blue of a colour such as "#2ED33C"; a negative one darkens it. */
export function colorDarker(colour: string, delta: number) {
  const parts = colour.replace('#', '').match(/../g) ?? [];
  const changed = parts.map((part) => Math.min(255, Math.max(0, Number.parseInt(part, 16) + delta)));
  return (colour.startsWith('#') ? '#' : '') + changed.map((part) => part.toString(16).padStart(2, '0')).join('');
}
