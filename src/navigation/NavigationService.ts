import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/routers';
import type { RouteName, RouteParams } from './routes';

/** The routes that lie on each other in one navigator, and what each holds inside. */
type Routes = { readonly key?: string; readonly index?: number; readonly routes: readonly { readonly name: string; readonly state?: Routes }[] };

type Navigator = {
  readonly isReady: () => boolean;
  readonly dispatch: (action: NavigationAction) => void;
  readonly getRootState: () => Routes | undefined;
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

  /** Closes a stack of screens with all it has opened, when it is the one in front. */
  dismiss(name: RouteName) {
    for (let level = navigator?.getRootState(); level; ) {
      const front: Routes['routes'][number] | undefined = level.routes[level.index ?? 0];
      if (front?.name === name) dispatch({ ...StackActions.pop(), target: level.key });
      level = front?.state;
    }
  },
};
