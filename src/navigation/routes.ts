/** What each route may be given. A route is open once a navigator has registered it. */
export type RouteParams = {
  Home: undefined;
};

export type RouteName = keyof RouteParams;
