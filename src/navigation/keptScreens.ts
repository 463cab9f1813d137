import { isReloaded, readPageText, writePageText } from '@/platform/storage/pageStorage';
import { findLinkRoute } from './findLinkRoute';
import { NavigationService, type RouteDescription } from './NavigationService';
import { type RouteName, routes } from './routes';

const KEY = 'screens';

type Place = { readonly name: string; readonly params?: object };

const outlastsReload = ({ name, params }: Place) =>
  routes[name as RouteName].outlastsReload || findLinkRoute({ host: name, query: { ...params } }) !== undefined;

/**
 * Stores the open screen, so that a reload of the browser's page can show it again. If that screen can't be opened by a link,
 * the nearest one below it is stored. A sheet is stored together with the screen below it.
 */
export function keepOpenScreens() {
  const openRoutes = NavigationService.getOpenRoutes();
  const [root] = openRoutes;
  // The launch hasn't shown the stored screens yet.
  if (root?.name === 'Entry') return;
  const screens = root?.name === 'Home' ? openRoutes.filter(outlastsReload) : [];
  const open = screens.at(-1);
  const ground = screens.findLast(({ name }) => !routes[name as RouteName].presentation);
  const kept = [ground, open].filter((screen, index, all) => screen && screen.name !== 'Home' && all.indexOf(screen) === index);
  writePageText(KEY, JSON.stringify(kept.map((screen) => screen && toKept(screen))));
}

function toKept({ name, params }: Place): Place {
  const { outlastsReload } = routes[name as RouteName];
  return typeof outlastsReload === 'string' ? { name: outlastsReload } : { name, params };
}

/** The screens to open above home at the launch. */
export function getKeptScreens(): readonly RouteDescription[] {
  try {
    return isReloaded() ? JSON.parse(readPageText(KEY) ?? '[]') : [];
  } catch {
    return [];
  }
}
