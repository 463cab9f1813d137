/** How a screen appears instead of sliding in from the side. A "locked" one can't be swiped away. */
export type Presentation =
  | 'modal'
  | 'lockedModal'
  | 'fullScreenModal'
  | 'transparentModal'
  | 'fadingModal'
  | 'lockedFadingModal'
  | 'containedModal'
  | 'lockedContainedModal'
  | 'lockedContainedFadingModal'
  | 'risingContainedModal';

/** Parameters that a screen requires are also required from its link. */
type Accepted<Params> = Params extends object
  ? { readonly [Name in keyof Params]: undefined extends Params[Name] ? 'may' : 'must' }
  : Readonly<Record<string, never>>;

export type Route<Params> = {
  readonly presentation?: Presentation;
  /**
   * The parameters that a link may set: ids and plain texts. Without this no link can open the screen. Never set it for a screen
   * that loads an address, requests a path from outside, or takes part in a payment.
   */
  readonly link?: Accepted<Params>;
  /** It is shown again after a reload of the browser's page, if need be through the route named here. Screens that a link may open always are. */
  readonly outlastsReload?: true | string;
  /** For a screen with a dark or coloured top. */
  readonly hasLightStatusBar?: true;
  /** It opens a stack whose first screen has the same name: the parameters are passed on to that screen. */
  readonly leadsStack?: true;
  /** Only for its type: the parameters that views, links and navigators can pass. */
  readonly params?: Params;
};

/** Describes one route, with the type of its parameters: `route<{ readonly orderId: string }>({ link: { orderId: 'must' } })`. */
export const route = <Params = undefined>(description: Route<Params> = {}) => description;
