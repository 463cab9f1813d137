import { CommonActions, type NavigationAction } from '@react-navigation/routers';
import type { RouteName, RouteParams } from './routes';

type Navigator = {
  readonly isReady: () => boolean;
  readonly dispatch: (action: NavigationAction) => void;
  readonly getCurrentRoute: () => { readonly name: string } | undefined;
};

type Arguments<Name extends keyof RouteParams> = undefined extends RouteParams[Name] ? [params?: RouteParams[Name]] : [params: RouteParams[Name]];

let navigator: Navigator | undefined;
const openRoutes = new Set<string>();

const dispatch = (action: NavigationAction) => {
  if (navigator?.isReady()) navigator.dispatch(action);
};

/** The only way between screens, for views and watchers alike. Without a navigator requests are dropped. */
export const NavigationService = {
  connect(to: Navigator | null) {
    navigator = to ?? undefined;
  },

  /** Navigators name their routes here, so that nothing offers a way to a screen that isn't there. */
  register(names: readonly RouteName[]) {
    for (const name of names) openRoutes.add(name);
  },

  canOpen: (name: RouteName) => openRoutes.has(name),

  getCurrentScreenName: () => navigator?.getCurrentRoute()?.name,

  navigate<Name extends keyof RouteParams>(name: Name, ...[params]: Arguments<Name>) {
    dispatch(CommonActions.navigate(name, params, { pop: true }));
  },

  back() {
    dispatch(CommonActions.goBack());
  },
};
