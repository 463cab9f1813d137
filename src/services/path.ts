declare const checked: unique symbol;

/** A path below the API root that no outside text can turn into another one. Made by `path` and `serverPath` only. */
export type Path = string & { readonly [checked]: true };

/** path`users/${userId}/orders/${orderId}`: each value becomes exactly one percent-encoded segment. */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): Path {
  let result = texts[0] ?? '';
  values.forEach((value, index) => {
    const segment = String(value);
    if (segment === '' || segment === '.' || segment === '..') throw new Error(`"${segment}" can't be part of the path ${texts.join('…')}`);
    result += encodeURIComponent(segment) + texts[index + 1];
  });
  return result as Path;
}

/** For paths that came from the service itself. */
export const serverPath = (text: string) => text as Path;
