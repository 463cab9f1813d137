import { isReloaded, readPageText, writePageText } from '@/platform/pageStorage';
import { findLinkRoute } from './findLinkRoute';
import { NavigationService, type RouteDescription } from './NavigationService';
import { type RouteName, routes } from './routes';

const KEY = 'screens';

type Place = { readonly name: string; readonly params?: object };

const outlastsReload = ({ name, params }: Place) =>
  routes[name as RouteName].outlastsReload || findLinkRoute({ host: name, query: { ...params } }) !== undefined;

/**
 * For a browser that loads its page anew: the open screen is kept, or the nearest one behind it that can begin by itself.
 * A sheet is kept with the screen it lies over.
 */
export function keepOpenScreens() {
  const way = NavigationService.getWay();
  const [root] = way;
  // The launch is under way to what was kept.
  if (root?.name === 'Entry') return;
  const screens = root?.name === 'Home' ? way.filter(outlastsReload) : [];
  const open = screens.at(-1);
  const ground = screens.findLast(({ name }) => !routes[name as RouteName].presentation);
  const kept = [ground, open].filter((screen, index, all) => screen && screen.name !== 'Home' && all.indexOf(screen) === index);
  writePageText(KEY, JSON.stringify(kept.map((screen) => ({ name: screen?.name, params: screen?.params }))));
}

/** What lies over home when the app begins. */
export function getKeptScreens(): readonly RouteDescription[] {
  try {
    return isReloaded() ? JSON.parse(readPageText(KEY) ?? '[]') : [];
  } catch {
    return [];
  }
}
