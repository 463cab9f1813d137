declare const checked: unique symbol;

/** A path below the API root, in which no inserted text can change the structure. Only `path` and `serverPath` create it. */
export type Path = string & { readonly [checked]: true };

/** The parts of paths that stand in the code. */
const ownWords = new Set<string>();

/** path`users/${userId}/orders/${orderId}`: each value becomes exactly one percent-encoded segment. */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): Path {
  for (const text of texts) for (const word of text.split('/')) ownWords.add(word);
  let result = texts[0] ?? '';
  values.forEach((value, index) => {
    const segment = String(value);
    if (segment === '' || segment === '.' || segment === '..') throw new Error(`"${segment}" can't be part of the path ${texts.join('…')}`);
    result += encodeURIComponent(segment) + texts[index + 1];
  });
  return result as Path;
}

/** For paths that the service itself has sent. */
export const serverPath = (text: string) => text as Path;

/** For reports: "users/#/orders" for the orders of any customer. */
export const withoutValues = (to: Path | URL) =>
  String(to)
    .replace(/\?.*/s, '')
    .split('/')
    .map((word) => (ownWords.has(word) ? word : '#'))
    .join('/');
