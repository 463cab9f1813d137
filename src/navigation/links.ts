import { type Coordinates, isValidCoordinates, toQueryCoordinates } from '@/model/coordinates';
import { build } from '@/platform/build';

type Query = Readonly<Record<string, string | readonly string[]>>;

/** A link in the app's own scheme: `zorbin://host/segment/segment?query`. */
export type Link = { readonly host: string; readonly segments: readonly string[]; readonly query: Query; readonly text: string };

const ownScheme = `${build.scheme}://`;

export const isAppDeeplink = (url: string) => url.startsWith(ownScheme);

/** Replaces the schemes of older versions by the current one, and adds it where it is missing. */
export function formalizeDeeplink(url: string) {
  const current = url.replace(/(vorno|zrvn):\/\//gi, ownScheme);
  return current === '' || /^([a-z]{1,6}:\/\/|(tel|sms|mailto):)/i.test(current) ? current : ownScheme + current;
}

function splitQuery(url: string): [base: string, parameters: URLSearchParams] {
  const [base = '', query] = url.split(/\?(.*)/s);
  return [base, new URLSearchParams(query)];
}

function joinQuery(base: string, parameters: URLSearchParams) {
  parameters.sort();
  const query = parameters.toString();
  return query ? `${base}?${query}` : base;
}

/** A link may end with a second one that is opened instead, in its original form. */
export function splitPriorityLink(url: string) {
  const [main = '', ...others] = url.split(/&?zr_priority_link=/i);
  return { main, priority: others.at(-1) };
}

/** Changes a link and the second one inside it. */
function changeEach(url: string, change: (link: string) => string) {
  const { main, priority } = splitPriorityLink(url);
  return priority ? `${change(main)}&zr_priority_link=${change(priority)}` : change(url);
}

/** Sets query parameters of a link, except those without a value. */
export const addToQuery = (url: string, values: Readonly<Record<string, string | undefined>>) =>
  changeEach(url, (link) => {
    const [base, parameters] = splitQuery(link);
    for (const [name, value] of Object.entries(values)) if (value) parameters.set(name, value);
    return joinQuery(base, parameters);
  });

/** Fills in the delivery position where a link has a placeholder for it. */
export const addCoordinatesToLink = (url: string, position?: Coordinates) =>
  changeEach(url, (link) => {
    const [base, parameters] = splitQuery(link);
    if (parameters.get('coordinates') !== '{{coordinates}}') return link;
    if (position && isValidCoordinates(position.latitude, position.longitude)) parameters.set('coordinates', toQueryCoordinates(position));
    else parameters.delete('coordinates');
    return joinQuery(base, parameters);
  });

/** Undefined for links that don't belong to the app. */
export function parseLink(url: string): Link | undefined {
  if (!isAppDeeplink(url)) return undefined;
  const [base, parameters] = splitQuery(url);
  const [host = '', ...segments] = base.slice(ownScheme.length).split('/');
  if (!/^[a-z]/i.test(host)) return undefined;
  const names = [...new Set(parameters.keys())];
  const query = names.map((name) => {
    const values = parameters.getAll(name);
    return [name, values.length > 1 ? values : values[0]];
  });
  return { host, segments, query: Object.fromEntries(query), text: url };
}

/** Ids from links become part of the service's addresses, so only these characters are allowed. */
export const isId = (text: unknown): text is string => typeof text === 'string' && /^[\w-]+$/.test(text);
