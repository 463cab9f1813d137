import { isId, type Link } from './links';
import { RouteName, type RouteParams } from './routes';

/** What a screen can't do without, its link must bring. */
type Accepted<Params> = Params extends object
  ? { readonly [Name in keyof Params]: undefined extends Params[Name] ? 'may' : 'must' }
  : Readonly<Record<string, never>>;

/**
 * The screens that a link may open by their route's name, and the parameters it may give them: ids and plain texts.
 * None of them loads an address, asks the service for a path from outside, or takes part in a payment.
 */
const linkRoutes: { readonly [Name in RouteName]?: Accepted<RouteParams[Name]> } = {
  Home: {},
  Login: {},
  MyPage: {},
  Address: {},
  Inbox: {},
  InboxItem: { inboxItemId: 'may' },
  ChatScreen: { channelId: 'must' },
  Merchant: { merchantId: 'must', presentDishId: 'may', presentCategoryId: 'may', presentCategoryIndex: 'may', isPickupType: 'may' },
  AllBranchesModal: { merchantGroupId: 'must', merchantName: 'may' },
  Dish: { dishId: 'must', merchantId: 'must' },
  DishNew: { dishId: 'must', merchantId: 'must' },
  Review: { merchantId: 'must', reviewId: 'may', replyId: 'may' },
  FavoriteMerchant: {},
  SearchMerchant: { keyword: 'may', target: 'may', subHomeType: 'may' },
  SuggestedMerchantList: { title: 'may', keyword: 'may', target: 'may' },
  CollectionScreen: { uri: 'may', menuSectionId: 'may', from: 'may', sorts: 'may', filters: 'may' },
  KessaMarketScreen: {},
  Basket: { merchantId: 'may' },
  BasketsListScreen: {},
  ChangeDeliveryTypeModal: { from: 'may' },
  OrderHistory: {},
  OrderStatus: { orderId: 'must' },
  OngoingOrderStatusContainer: {},
  OngoingOrderHistoryContainer: {},
  CouponBox: { initTabIndex: 'may' },
  VizaRir: { eventId: 'may' },
  LoyaltyWallet: {},
  LoyaltyFAQs: {},
  CoinHistory: {},
  TierBenefits: {},
  GiftHub: {},
  GiftDetail: { eventId: 'must', rewardId: 'must' },
  EventHub: { title: 'may', description: 'may' },
  Referral: { referralUserId: 'may' },
  ExpressRootScreen: {},
  ExpressBookingStatusScreen: { bookingId: 'must' },
  InfoSharingScreen: {},
  ExperimentalFeatures: {},
};

const ids = /Id$|^uri$/;

/** The screen that a link names, with what of the link's query it takes. Nothing when the link may not open it. */
export function findLinkRoute({ host, query }: Link) {
  const name = Object.values(RouteName).find((route) => route.toLowerCase() === host.toLowerCase());
  const accepted = name && linkRoutes[name];
  if (!accepted) return undefined;
  const given = Object.entries(query).filter(([key, value]) => Object.hasOwn(accepted, key) && typeof value === 'string');
  const params = Object.fromEntries(given);
  const isWhole = Object.entries(accepted).every(([key, need]) => need === 'may' || params[key]);
  return isWhole && given.every(([key, value]) => !ids.test(key) || isId(value)) ? { name, params } : undefined;
}
