import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useLanguage } from '@/app/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName, RouteParams } from '@/navigation/routes';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { createStackNavigator } from './createStackNavigator';

type Screen = ComponentType | undefined;
type Route<Params = object | undefined> = { readonly screen: Screen; readonly params?: Params; readonly options?: NativeStackNavigationOptions };
type Routes = { readonly [Name in RouteName]?: Screen | Route<Partial<RouteParams[Name]> | undefined> };

const navigatorDefaultOptions: NativeStackNavigationOptions = { headerShown: false };
const modalTransitionOptions: NativeStackNavigationOptions = { presentation: 'modal', animation: 'default' };

const present =
  (options: NativeStackNavigationOptions) =>
  <Params = undefined>(screen: Screen, params?: Params): Route<Params> => ({ screen, params, options });

const locked = { gestureEnabled: false };
const fading = { presentation: 'transparentModal', animation: 'fade' } as const;

/** How a route is shown. Those that aren't named `card` rise over the screen before; a locked one can't be swiped away. */
export const card = present({});
export const modal = present(modalTransitionOptions);
export const lockedModal = present({ ...modalTransitionOptions, ...locked });
export const fullScreenModal = present({ presentation: 'fullScreenModal' });
export const transparentModal = present({ presentation: 'transparentModal' });
export const fadingModal = present(fading);
export const lockedFadingModal = present({ ...fading, ...locked });
export const containedModal = present({ presentation: 'containedModal' });
export const lockedContainedModal = present({ presentation: 'containedModal', ...locked });
export const lockedContainedFadingModal = present({ presentation: 'containedModal', animation: 'fade', ...locked });
export const risingContainedModal = present({ presentation: 'containedModal', animation: 'slide_from_bottom' });

const stacks = new Set<ComponentType>();

/**
 * A stack of screens out of a table: route, screen, presentation. It opens at the first one.
 * Routes whose screen isn't there yet are left out, and a stack whose first screen isn't there is none.
 */
export function createStack(routes: Routes, screenOptions: NativeStackNavigationOptions = {}) {
  const all = Object.entries(routes).map(([name, route]) => ({ name: name as RouteName, ...(isRoute(route) ? route : { screen: route }) }));
  if (!all[0]?.screen) return undefined;
  const built = all.flatMap(({ screen, ...route }) => (screen ? { ...route, component: stacks.has(screen) ? screen : inLanguage(screen) } : []));
  NavigationService.register(built.map(({ name }) => name));

  const Stack = createStackNavigator();
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each table, when the module loads.
  function StackNavigator() {
    return (
      <Stack.Navigator screenOptions={{ ...navigatorDefaultOptions, ...screenOptions }}>
        {built.map(({ name, component, params, options }) => (
          <Stack.Screen key={name} name={name} component={component} initialParams={params} options={options} />
        ))}
      </Stack.Navigator>
    );
  }
  stacks.add(StackNavigator);
  return StackNavigator;
}

const isRoute = (route: Screen | Route): route is Route => typeof route === 'object' && 'screen' in route;

/** Another language makes screens anew, and leaves the way to them as it is. So does a screen that fails. */
function inLanguage(Screen: ComponentType) {
  return function InLanguage() {
    const language = useLanguage();
    return (
      <ErrorBoundary key={language}>
        <Screen />
      </ErrorBoundary>
    );
  };
}
