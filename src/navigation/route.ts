/** How a screen comes in place of sliding in from the side. A locked one can't be swiped away. */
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

/** What a screen can't do without, its link must bring. */
type Accepted<Params> = Params extends object
  ? { readonly [Name in keyof Params]: undefined extends Params[Name] ? 'may' : 'must' }
  : Readonly<Record<string, never>>;

export type Route<Params> = {
  readonly presentation?: Presentation;
  /**
   * What a link may give the screen: ids and plain texts. Without this no link opens it, and none may open a screen
   * that loads an address, asks the service for a path from outside, or takes part in a payment.
   */
  readonly link?: Accepted<Params>;
  /** It comes back when a browser loads its page anew, as the screens do that a link may open. */
  readonly outlastsReload?: true;
  /** For a screen with a dark or coloured top. */
  readonly hasLightStatusBar?: true;
  /** It opens a stack whose first screen has the same name: what it is given is meant for that screen. */
  readonly leadsStack?: true;
  /** Just a type: what views, links and navigators may give the screen. */
  readonly params?: Params;
};

/** One route of an area, with the type of what it may be given: `route<{ readonly orderId: string }>({ link: { orderId: 'must' } })`. */
export const route = <Params = undefined>(description: Route<Params> = {}) => description;
