import { isPageAddress } from '@/platform/addresses';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsLoggedIn } from '@/store/account/auth';
import { setDeepLinkCampaign } from '@/store/app/actions';
import { selectDeepLinkCampaign } from '@/store/app/appScreen';
import { openChatFromNotification } from '@/store/chat/actions';
import { joinGroupOrder } from '@/store/groupOrder/actions';
import { getLinkAccountMomo, receivedEWalletPaymentInfo, receivedMomoPaymentInfo, receivedVnpwPaymentInfo } from '@/store/payment/actions';
import { dispatch, select } from './connection';
import { findLinkRoute } from './linkRoutes';
import { isId, type Link, parseLink, splitPriorityLink } from './links';
import { NavigationService } from './NavigationService';
import { openRiderChat } from './openRiderChat';
import { RouteName } from './routes';

const { navigate } = NavigationService;

type Handler = (link: Link) => void;

const textOf = ({ query }: Link, name: string) => (typeof query[name] === 'string' ? query[name] : '');
const idOf = (link: Link, name: string) => (isId(link.query[name]) ? link.query[name] : '');

/** These need an account: others are led to sign in. */
const forCustomers =
  (open: Handler): Handler =>
  (link) =>
    select(selectIsLoggedIn) ? open(link) : navigate('Login');

/** What the hosts of links mean. */
const CustomSchemeType: Readonly<Record<string, Handler>> = {
  search: openSearch,
  web: openPage,
  merchants: openMerchant,
  orders: openOrder,
  collections: openCollection,
  inbox: () => navigate('Inbox'),
  chat: openSupportChat,
  'sendbird-chat': followToRiderChat,
  open: (link) => NavigationService.openUrl(textOf(link, 'uri')),
  subhome: openSubHome,
  reply: openReview,
  'menu-section': openMenuSection,
  grouporder: openGroupOrder,
  loyalty: forCustomers(openLoyalty),
  eventhub: (link) => navigate('EventHub', { title: textOf(link, 'title'), description: textOf(link, 'description') }),
  'loyalty-rewards': forCustomers(openReward),
  express: forCustomers(openExpress),
  // Words inside the links of merchants: they open nothing by themselves.
  dishes: () => undefined,
  'category-id': () => undefined,
  'category-index': () => undefined,
};

/** Where wallets send the customer back to. */
const paymentReturns: Readonly<Record<string, Handler>> = {
  bindmomo: (link) => dispatch(textOf(link, 'callbackToken') ? getLinkAccountMomo.success() : getLinkAccountMomo.failure('')),
  momo(link) {
    const orderId = idOf(link, 'orderId');
    if (link.segments[0] === 'payment' && orderId) dispatch(receivedMomoPaymentInfo({ orderId, resultCode: textOf(link, 'resultCode') }));
  },
  vnpw(link) {
    const orderId = idOf(link, 'orderId');
    if (orderId) dispatch(receivedVnpwPaymentInfo({ orderId }));
  },
  appota({ segments: [orderId], text }) {
    if (!isId(orderId)) return;
    sendEvent('Receive result from other app', { deepLink: text, paymentMethod: 'APPOTA' });
    dispatch(receivedEWalletPaymentInfo({ orderId, paymentMethod: 'APPOTA' }));
  },
};

/** Opens what a link in the app's scheme stands for, and nothing for any other. */
export const DeepLinkService = {
  /** Whether there is a screen for it: the service may speak of some that this version of the app doesn't have. */
  canOpen(url: string) {
    const route = findRoute(parseLink(url) ?? { host: '', segments: [], query: {}, text: url });
    return route === undefined || NavigationService.canOpen(route);
  },

  openURL(url: string) {
    const link = chooseLink(restoreSharedLink(url));
    if (!link) return;
    if (textOf(link, 'dp_campaign') === 'ZaloPay' && select(selectDeepLinkCampaign) !== 'ZaloPay') dispatch(setDeepLinkCampaign('ZaloPay'));
    const inner = textOf(link, 'af_dp') || textOf(link, 'deep_link_value');
    if (inner) setTimeout(() => DeepLinkService.openURL(inner), 1000);

    const open = CustomSchemeType[link.host.toLowerCase()];
    const route = findLinkRoute(link);
    if (open) open(link);
    else if (route) navigate(route.name, route.params as never);
    else paymentReturns[link.host]?.(link);
  },
};

/** Where the hosts lead that aren't called like a route. */
function findRoute(link: Link): RouteName | undefined {
  const [first] = link.segments;
  switch (link.host.toLowerCase()) {
    case 'search':
      return first === 'merchant' ? RouteName.SearchMerchant : RouteName.SuggestedMerchantList;
    case 'merchants':
      return RouteName.Merchant;
    case 'orders':
      return first || link.query.orderId ? RouteName.OrderStatus : RouteName.OrderHistory;
    case 'collections':
    case 'menu-section':
      return RouteName.CollectionScreen;
    case 'subhome':
      return first === 'KVM' ? RouteName.KessaMarketScreen : RouteName.SubHomeStack;
    case 'loyalty':
      return first ? (first as RouteName) : RouteName.LoyaltyWallet;
    case 'loyalty-rewards':
      return RouteName.GiftDetail;
    case 'express':
      return RouteName.ExpressRootScreen;
    default:
      return findLinkRoute(link)?.name;
  }
}

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/** Messengers encode the link of a group order once more, or write it for a page. */
function restoreSharedLink(url: string) {
  return url.includes('grouporder') && url.includes('groupCartId') ? decode(url).replaceAll('&amp;', '&') : url;
}

function chooseLink(url: string) {
  const { main, priority = '' } = splitPriorityLink(url);
  const link = parseLink(main);
  const other = parseLink(priority);
  const isKnown = other && (other.host.toLowerCase() in CustomSchemeType || findLinkRoute(other));
  return link && isKnown ? other : link;
}

function openSearch({ segments, query }: Link) {
  if (segments[0] === 'merchant') return navigate('SearchMerchant');
  const { title, from, keyword, target, display_title: displayTitle, ...extraQuery } = query;
  navigate('SuggestedMerchantList', {
    title: String(title ?? displayTitle ?? ''),
    keyword: String(keyword ?? ''),
    target: String(target ?? 'all'),
    extraQuery,
  });
}

function openPage({ text }: Link) {
  const uri = decode(text.split(/web\/(.*)/s)[1] ?? '');
  if (isPageAddress(uri)) navigate('WebView', { uri });
}

function openMerchant({ segments: [merchantId, kind, value] }: Link) {
  if (!isId(merchantId) || (value && !isId(value))) return;
  navigate('Merchant', {
    merchantId,
    ...(kind === 'dishes' && { presentDishId: value }),
    ...(kind === 'category-id' && { presentCategoryId: value }),
    ...(kind === 'category-index' && { presentCategoryIndex: value }),
  });
}

function openOrder({ query, segments }: Link) {
  const orderId = query.orderId ?? segments[0] ?? '';
  if (orderId === '') navigate('OrderHistory');
  else if (isId(orderId)) navigate('OrderStatus', { orderId });
}

function openCollection(link: Link) {
  const { uri = link.segments[0], ...extraQuery } = link.query;
  if (!isId(uri)) return;
  const isFromDeeplink = !link.text.includes('?');
  const [from, sorts, filters] = [textOf(link, 'from'), textOf(link, 'sorts'), textOf(link, 'filters')];
  navigate('CollectionScreen', { uri, extraQuery, isFromDeeplink, from, sorts, filters });
}

function openMenuSection({ query, segments }: Link) {
  const menuSectionId = query.uri ?? segments[0];
  if (isId(menuSectionId)) navigate('CollectionScreen', { menuSectionId });
}

function openSubHome(link: Link) {
  const [subHomeType] = link.segments;
  if (!isId(subHomeType)) return;
  if (subHomeType === 'KVM') return navigate('KessaMarketScreen');
  navigate('SubHomeStack', {
    subHomeType,
    title: textOf(link, 'title'),
    subHomeApiPath: `views?section=${subHomeType}`,
    subHomeApiMethod: 'GET',
  });
}

function openSupportChat(link: Link) {
  const [orderId, userId, fleetId, channelId] = ['transaction_id', 'user_id', 'rider_id', 'channel_id'].map((name) => idOf(link, name));
  dispatch(openChatFromNotification.request({ orderId, userId, fleetId, channelId }));
}

function followToRiderChat(link: Link) {
  const channelId = idOf(link, 'channelId');
  if (!channelId) return;
  sendEvent('Open Chat from Deeplink');
  openRiderChat(channelId);
}

function openReview(link: Link) {
  const merchantId = idOf(link, 'merchantId');
  if (merchantId) navigate('Review', { merchantId, reviewId: idOf(link, 'reviewId'), replyId: idOf(link, 'replyId') });
}

function openGroupOrder(link: Link) {
  const [merchantId = '', hostId = '', cartId = ''] = ['merchantId', 'hostUserId', 'groupCartId'].map((name) => idOf(link, name));
  if (merchantId && hostId && cartId && textOf(link, 'isShared')) dispatch(joinGroupOrder.request({ merchantId, cartId, hostId }));
}

function openLoyalty({ segments: [name] }: Link) {
  if (!name) navigate('LoyaltyWallet');
  else if (name === 'TierBenefits' || name === 'GiftHub' || name === 'CoinHistory') navigate(name);
}

function openReward({ segments: [eventId, rewardId] }: Link) {
  if (isId(eventId) && isId(rewardId)) navigate('GiftDetail', { eventId, rewardId });
}

function openExpress({ segments: [name, bookingId] }: Link) {
  if (!name) navigate('ExpressRootScreen');
  else if (name === 'ExpressBookingStatusScreen' && isId(bookingId)) navigate(name, { bookingId });
}
