import { useRoute } from '@react-navigation/native';

/** What the screen was opened with: `useRouteParams<RouteParams['Merchant']>()`. One that stands on several routes names the fields it reads. */
export const useRouteParams = <Params extends object>() => (useRoute().params ?? {}) as Params;
