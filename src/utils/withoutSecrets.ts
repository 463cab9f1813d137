/** Names of fields with secrets, or with texts that the customer has written. */
const secret = /^(password|token|otp|pin|cvv|secret|credential|memo|note|remark|comment)s?$/i;
const secretNames = /^(code|(verification|authorization)code|card(no|num|number)|(to)?addressdetail)$/i;
const wordsOf = (name: string) => name.match(/[A-Z]?[a-z]+|[A-Z]+/g) ?? [];
/** The time at which something secret was sent isn't secret. */
const isTime = (name: string) => name.endsWith('Time');
const isSecret = (name: string) => !isTime(name) && (secretNames.test(name) || wordsOf(name).some((word) => secret.test(word)));

/**
 * Cuts each address in a text before its query, which can contain codes and signatures; also before that of an address inside it.
 * A text that begins with an address counts as one until its end, because links can contain blanks.
 */
const withoutQueries = (text: string) => (text.includes('://') ? text.replace(/^[a-z][\w+.-]*:\/\/.*|\S+/gis, withoutQuery) : text);

function withoutQuery(word: string) {
  const start = word.indexOf('://');
  const length = start < 0 ? -1 : word.slice(start).search(/[?#]|%3F/i);
  return length < 0 ? word : word.slice(0, start + length);
}

/** A copy without secrets, for analytics, crash reports and logs. */
export function withoutSecrets<Value>(value: Value): Value {
  if (typeof value === 'string') return withoutQueries(value) as Value;
  if (Array.isArray(value)) return value.map(withoutSecrets) as Value;
  if (typeof value !== 'object' || value === null) return value;
  const kept = Object.entries(value).filter(([name, inner]) => !isSecret(name) && typeof inner !== 'function');
  return Object.fromEntries(kept.map(([name, inner]) => [name, withoutSecrets(inner)])) as Value;
}
