import { isPageAddress } from '@/platform/addresses';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsLoggedIn } from '@/store/account/auth';
import { setDeepLinkCampaign } from '@/store/app/actions';
import { selectDeepLinkCampaign } from '@/store/app/appScreen';
import { openChatFromNotification } from '@/store/chat/actions';
import { joinGroupOrder } from '@/store/groupOrder/actions';
import { getLinkAccountMomo, receivedEWalletPaymentInfo, receivedMomoPaymentInfo, receivedVnpwPaymentInfo } from '@/store/payment/actions';
import { dispatch, select } from './connection';
import { findLinkRoute } from './findLinkRoute';
import { isId, type Link, parseLink, splitPriorityLink } from './links';
import { type Arguments, NavigationService } from './NavigationService';
import { openRiderChat } from './openRiderChat';
import type { RouteName } from './routes';

const { navigate } = NavigationService;

type Handler = (link: Link) => void;
type Place = { readonly name: RouteName; readonly params?: object };

const at = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>): Place => ({ name, ...(params && { params }) });
const textOf = ({ query }: Link, name: string) => (typeof query[name] === 'string' ? query[name] : '');
const idOf = (link: Link, name: string) => (isId(link.query[name]) ? link.query[name] : '');

/** The screens for links whose host isn't the name of a route. Undefined when the link lacks a parameter that the screen needs. */
const places: Readonly<Record<string, (link: Link) => Place | undefined>> = {
  search: findSearch,
  web: findPage,
  merchants: findMerchant,
  orders: findOrder,
  collections: findCollection,
  subhome: findSubHome,
  reply: findReview,
  'menu-section': findMenuSection,
  loyalty: findLoyalty,
  'loyalty-rewards': findReward,
  express: findExpress,
  // Parts of links to merchants: they open nothing by themselves.
  dishes: () => undefined,
  'category-id': () => undefined,
  'category-index': () => undefined,
};

/** These need an account: a guest is taken to the login. */
const customerHosts = ['loyalty', 'loyalty-rewards', 'express', 'loyaltywallet', 'gifthub', 'giftdetail', 'infosharingscreen'];

/** Links that do more than open a screen. */
const tasks: Readonly<Record<string, Handler>> = {
  chat: openSupportChat,
  'sendbird-chat': followToRiderChat,
  open: (link) => NavigationService.openUrl(textOf(link, 'uri')),
  grouporder: openGroupOrder,
};

/** Links with which wallets send the customer back. */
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

/** Opens links in the app's own scheme, and ignores all others. */
export const DeepLinkService = {
  openURL(url: string) {
    const link = chooseLink(restoreSharedLink(url));
    if (!link) return;
    if (textOf(link, 'dp_campaign') === 'ZaloPay' && select(selectDeepLinkCampaign) !== 'ZaloPay') dispatch(setDeepLinkCampaign('ZaloPay'));
    const inner = textOf(link, 'af_dp') || textOf(link, 'deep_link_value');
    if (inner) setTimeout(() => DeepLinkService.openURL(inner), 1000);

    const host = link.host.toLowerCase();
    if (customerHosts.includes(host) && !select(selectIsLoggedIn)) return navigate('Login');
    const place = findPlace(link);
    if (place) navigate(place.name, place.params as never);
    else (tasks[host] ?? paymentReturns[link.host])?.(link);
  },
};

const hasPlace = ({ host }: Link) => Object.hasOwn(places, host.toLowerCase());
const findPlace = (link: Link): Place | undefined => (hasPlace(link) ? places[link.host.toLowerCase()]?.(link) : findLinkRoute(link));

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/** Messengers may encode a group order's link a second time, or escape it for HTML. */
function restoreSharedLink(url: string) {
  return url.includes('grouporder') && url.includes('groupCartId') ? decode(url).replaceAll('&amp;', '&') : url;
}

function chooseLink(url: string) {
  const { main, priority = '' } = splitPriorityLink(url);
  const link = parseLink(main);
  const other = parseLink(priority);
  const isKnown = other && (hasPlace(other) || other.host.toLowerCase() in tasks || findLinkRoute(other));
  return link && isKnown ? other : link;
}

function findSearch({ segments, query }: Link) {
  if (segments[0] === 'merchant') return at('SearchMerchant');
  const { title, from, keyword, target, display_title: displayTitle, ...extraQuery } = query;
  return at('SuggestedMerchantList', {
    title: String(title ?? displayTitle ?? ''),
    keyword: String(keyword ?? ''),
    target: String(target ?? 'all'),
    from: String(from ?? ''),
    extraQuery,
  });
}

function findPage({ text }: Link) {
  const uri = decode(text.split(/web\/(.*)/s)[1] ?? '');
  return isPageAddress(uri) ? at('WebView', { uri }) : undefined;
}

function findMerchant({ segments: [merchantId, kind, value] }: Link) {
  if (!isId(merchantId) || (value && !isId(value))) return undefined;
  return at('Merchant', {
    merchantId,
    ...(kind === 'dishes' && { presentDishId: value }),
    ...(kind === 'category-id' && { presentCategoryId: value }),
    ...(kind === 'category-index' && { presentCategoryIndex: value }),
  });
}

function findOrder({ query, segments }: Link) {
  const orderId = query.orderId ?? segments[0] ?? '';
  if (orderId === '') return at('OrderHistory');
  return isId(orderId) ? at('OrderStatus', { orderId }) : undefined;
}

function findCollection(link: Link) {
  const { uri = link.segments[0], ...extraQuery } = link.query;
  if (!isId(uri)) return undefined;
  const isFromDeeplink = !link.text.includes('?');
  const [from, sorts, filters] = [textOf(link, 'from'), textOf(link, 'sorts'), textOf(link, 'filters')];
  return at('CollectionScreen', { uri, extraQuery, isFromDeeplink, from, sorts, filters });
}

function findMenuSection({ query, segments }: Link) {
  const menuSectionId = query.uri ?? segments[0];
  return isId(menuSectionId) ? at('CollectionScreen', { menuSectionId }) : undefined;
}

function findSubHome(link: Link) {
  const [subHomeType] = link.segments;
  if (!isId(subHomeType)) return undefined;
  const from = textOf(link, 'from');
  if (subHomeType === 'KVM') return at('KessaMarketScreen', { from });
  return at('SubHomeStack', {
    subHomeType,
    title: textOf(link, 'title'),
    from,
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

function findReview(link: Link) {
  const merchantId = idOf(link, 'merchantId');
  return merchantId
    ? at('Review', { merchantId, reviewId: idOf(link, 'reviewId') || undefined, replyId: idOf(link, 'replyId') || undefined })
    : undefined;
}

function openGroupOrder(link: Link) {
  const [merchantId = '', hostId = '', cartId = ''] = ['merchantId', 'hostUserId', 'groupCartId'].map((name) => idOf(link, name));
  if (merchantId && hostId && cartId && textOf(link, 'isShared')) dispatch(joinGroupOrder.request({ merchantId, cartId, hostId }));
}

function findLoyalty({ segments: [name] }: Link) {
  if (!name) return at('LoyaltyWallet');
  return name === 'TierBenefits' || name === 'GiftHub' || name === 'CoinHistory' ? at(name) : undefined;
}

function findReward({ segments: [eventId, rewardId] }: Link) {
  return isId(eventId) && isId(rewardId) ? at('GiftDetail', { eventId, rewardId }) : undefined;
}

function findExpress({ segments: [name, bookingId] }: Link) {
  if (!name) return at('ExpressRootScreen');
  return name === 'ExpressBookingStatusScreen' && isId(bookingId) ? at(name, { bookingId }) : undefined;
}
