import type { ComponentType } from 'react';
import type { StackName, stacks } from '@/app/stacks';
import type { Presentation } from '@/navigation/route';
import type { RouteName, RouteParams } from '@/navigation/routes';
import type { AreaName } from '@/store';
import type { ViewModule } from '@/ui/commons/lazyCode';
import { lazyScreen } from '@/ui/commons/lazyScreen';

/** Undefined for a screen that this start of the app doesn't offer, like the kit's catalogue: the navigators leave its route out. */
type Screen = ComponentType | undefined;

/** What is different about a route in one of its stacks. */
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

/** The routes of stacks that begin with the screen of another route. */
type Screenless = { [Name in StackName]: (typeof stacks)[Name] extends { readonly first: RouteName } ? Name : never }[StackName];

/** The screens for the routes of an area, exactly one for each. */
export type ScreensOf<Routes> = { readonly [Name in Exclude<keyof Routes, Screenless> & RouteName]: PlacedScreen<Name> };

/** Makes the screens of an area, whose code loads when they are opened. Its slices and watchers load with the first of them, or soon after home. */
export const lazyScreenOf =
  (area: AreaName) =>
  <Module extends ViewModule<Module>>(load: () => Promise<Module>, options?: { readonly canBeFirst?: boolean }) =>
    lazyScreen(load, { area, ...options });
