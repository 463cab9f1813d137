import { isId, type Link } from './links';
import { RouteName } from './routes';

/**
 * The screens that a link may open by their route's name, and the parameters it may give them: ids and plain texts.
 * None of them loads an address, asks the service for a path from outside, or takes part in a payment.
 */
const linkRoutes: { readonly [Name in RouteName]?: readonly string[] } = {
  Home: [],
  Login: [],
  MyPage: [],
  Address: [],
  Inbox: [],
  InboxItem: ['inboxItemId'],
  ChatScreen: ['channelId'],
  Merchant: ['merchantId', 'presentDishId', 'presentCategoryId', 'presentCategoryIndex', 'isPickupType'],
  AllBranchesModal: ['merchantGroupId', 'merchantName'],
  Dish: ['dishId', 'merchantId'],
  DishNew: ['dishId', 'merchantId'],
  Review: ['merchantId', 'reviewId', 'replyId'],
  FavoriteMerchant: [],
  SearchMerchant: ['keyword', 'target', 'subHomeType'],
  SuggestedMerchantList: ['title', 'keyword', 'target'],
  CollectionScreen: ['uri', 'menuSectionId', 'from', 'sorts', 'filters'],
  KessaMarketScreen: [],
  Basket: ['merchantId'],
  BasketsListScreen: [],
  ChangeDeliveryTypeModal: ['from'],
  OrderHistory: [],
  OrderStatus: ['orderId'],
  OngoingOrderStatusContainer: [],
  OngoingOrderHistoryContainer: [],
  CouponBox: ['initTabIndex'],
  VizaRir: ['eventId'],
  LoyaltyWallet: [],
  LoyaltyFAQs: [],
  CoinHistory: [],
  TierBenefits: [],
  GiftHub: [],
  GiftDetail: ['eventId', 'rewardId'],
  EventHub: ['title', 'description'],
  Referral: ['referralUserId'],
  ExpressRootScreen: [],
  ExpressBookingStatusScreen: ['bookingId'],
  InfoSharingScreen: [],
  ExperimentalFeatures: [],
};

const ids = /Id$|^uri$/;

/** The screen that a link names, with what of the link's query it takes. Nothing when the link may not open it. */
export function findLinkRoute({ host, query }: Link) {
  const name = Object.values(RouteName).find((route) => route.toLowerCase() === host.toLowerCase());
  const accepted = name && linkRoutes[name];
  if (!accepted) return undefined;
  const params = Object.entries(query).filter(([key, value]) => accepted.includes(key) && typeof value === 'string');
  return params.every(([key, value]) => !ids.test(key) || isId(value)) ? { name, params: Object.fromEntries(params) } : undefined;
}
