/**
 * What JavaScript has in Node.js, but not in the phones' engine: Hermes 250829098, the one of the installed React Native.
 * Regular expressions that it can't read, such as those with the flag "v", are reported by the build of the phone bundles.
 */
const missing = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  ...['toReversed', 'toSorted', 'with'].map((name) => `Int8Array.prototype.__proto__.${name}`),
  ...['maxByteLength', 'resizable', 'resize', 'transfer', 'transferToFixedLength'].map((name) => `ArrayBuffer.prototype.${name}`),
  'Object.groupBy',
  'Map.groupBy',
  'RegExp.escape',
  'Symbol.asyncDispose',
  'Symbol.dispose',
  ...['drop', 'every', 'filter', 'find', 'flatMap', 'forEach', 'map', 'reduce', 'some', 'take', 'toArray'].map(
    (name) => `Iterator.prototype.${name}`,
  ),
  'Iterator',
  'Atomics',
  'FinalizationRegistry',
  'SharedArrayBuffer',
  ...['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter', 'supportedValuesOf'].map(
    (name) => `Intl.${name}`,
  ),
  ...['DateTimeFormat', 'NumberFormat'].flatMap((name) => ['', 'ToParts'].map((form) => `Intl.${name}.prototype.formatRange${form}`)),
];

type Holder = Record<string, object | undefined>;

/** Takes from a JavaScript world what the phones' engine lacks, so that code that needs it fails here too. */
export function limitToPhones(world: typeof globalThis) {
  for (const path of missing) {
    const [name = '', ...holders] = path.split('.').reverse();
    const holder = holders.reduceRight<object | undefined>((found, key) => (found as Holder | undefined)?.[key], world);
    if (holder) Reflect.deleteProperty(holder, name);
  }

  const { matchAll } = world.String.prototype;
  world.String.prototype.matchAll = function (pattern) {
    const matches = [...matchAll.call(this, pattern)];
    // Its results don't know the names of their groups.
    for (const match of matches) match.groups = undefined;
    return matches.values();
  };

  // Only ISO dates, and those that `Date` has written itself, are understood.
  const { Date: NodeDate } = world;
  const { parse } = NodeDate;
  NodeDate.parse = (text) => (/^(\d{4}-\d\d(-\d\d([T ].+)?)?|[A-Z][a-z]{2},? .+)$/.test(text) ? parse(text) : Number.NaN);
  world.Date = new Proxy(NodeDate, {
    construct: (target, values, made) => {
      const [text, ...others] = values;
      return Reflect.construct(target, typeof text === 'string' && others.length === 0 ? [NodeDate.parse(text)] : values, made);
    },
  });
}
