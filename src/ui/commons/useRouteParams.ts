import { useNavigationState, useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from '@/navigation/routes';

/** If only some of the routes have a parameter, it can be missing. */
type Given<Name extends RouteName> = undefined extends RouteParams[Name] ? Partial<NonNullable<RouteParams[Name]>> : RouteParams[Name];

/** The parameters of the screen: `useRouteParams<'Merchant'>()`. For a screen with several routes, name all of them. */
export const useRouteParams = <Name extends RouteName>() => (useRoute().params ?? {}) as Given<Name>;

/** The parameters of a screen below this one in its stack, if there is one. */
export const useParamsBelow = <Name extends RouteName>(name: Name) =>
  useNavigationState(({ routes }) => routes.findLast((route) => route.name === name)?.params) as Given<Name> | undefined;
