import { useNavigationState, useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from '@/navigation/routes';

/** Where only some routes are given something, it may be missing. */
type Given<Name extends RouteName> = undefined extends RouteParams[Name] ? Partial<NonNullable<RouteParams[Name]>> : RouteParams[Name];

/** What the screen was opened with: `useRouteParams<'Merchant'>()`. One that stands on several routes names them all. */
export const useRouteParams = <Name extends RouteName>() => (useRoute().params ?? {}) as Given<Name>;

/** The same of a screen that lies below this one in its stack, if there is one. */
export const useParamsBelow = <Name extends RouteName>(name: Name) =>
  useNavigationState(({ routes }) => routes.findLast((route) => route.name === name)?.params) as Given<Name> | undefined;
