import { isId, type Link } from './links';
import { type RouteName, routes } from './routes';

const ids = /Id$|^uri$/;

/** The route that a link names, with the parameters that it accepts from links. Undefined when the link must not open it. */
export function findLinkRoute({ host, query }: Pick<Link, 'host' | 'query'>) {
  const name = Object.keys(routes).find((route) => route.toLowerCase() === host.toLowerCase()) as RouteName | undefined;
  const accepted = name && routes[name].link;
  if (!accepted) return undefined;
  const given = Object.entries(query).filter(([key, value]) => Object.hasOwn(accepted, key) && typeof value === 'string');
  const params = Object.fromEntries(given);
  const isWhole = Object.entries(accepted).every(([key, need]) => need === 'may' || params[key]);
  return isWhole && given.every(([key, value]) => !ids.test(key) || isId(value)) ? { name, params } : undefined;
}
