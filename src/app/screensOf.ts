import type { ComponentType } from 'react';
import { areas, type BringArea } from '@/app/areas';
import type { StackName, stacks } from '@/app/stacks';
import type { Presentation } from '@/navigation/route';
import type { RouteName, RouteParams } from '@/navigation/routes';
import { lazyScreen } from '@/ui/commons/lazyScreen';

/** Undefined until it is built: the navigators leave such a route out. */
type Screen = ComponentType | undefined;

/** What a route is in one of its stacks, where that differs from what it is elsewhere. */
type Difference<Name extends RouteName> = {
  readonly screen?: Screen;
  readonly presentation?: Presentation;
  readonly params?: Partial<RouteParams[Name]>;
};

export type PlacedScreen<Name extends RouteName = RouteName> = {
  readonly screen: Screen;
  /** The stacks that hold it: `['Home', 'Merchant']`, or `{ Home: {}, Merchant: { presentation: 'modal' } }` where they differ. */
  readonly in: readonly StackName[] | { readonly [Stack in StackName]?: Difference<Name> };
};

/** These open a stack that begins at another route's screen. */
type Screenless = { [Name in StackName]: (typeof stacks)[Name] extends { readonly first: RouteName } ? Name : never }[StackName];

/** The screens of an area's routes: one for each, and no others. */
export type ScreensOf<Routes> = { readonly [Name in Exclude<keyof Routes, Screenless> & RouteName]: PlacedScreen<Name> };

/**
 * Makes the screens of an area, whose code comes when they are wanted. Its slices and watchers come with the first of them,
 * or soon after home: `bring` is said once for each area.
 */
export function lazyScreenOf(area: string, bring?: BringArea) {
  if (bring) areas.set(area, bring);
  return (load: Parameters<typeof lazyScreen>[0], options?: { readonly canBeFirst?: boolean }) => lazyScreen(load, { area, ...options });
}
