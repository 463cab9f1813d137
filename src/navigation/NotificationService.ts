import type { Push, PushData } from '@/model/app/push';
import { getSendBirdChannelId } from '@/model/chat/conversation';
import { configurePush } from '@/platform/device/push';
import { sendEvent } from '@/platform/vendors/analytics';
import { sendPushNotificationData } from '@/platform/vendors/attribution';
import { selectIsLoggedIn } from '@/store/account/auth';
import { getUnreadCount, receiveChatPush } from '@/store/chat/actions';
import { handleGroupOrderNotification } from '@/store/groupOrder/actions';
import { getLoyaltyNotification, getLoyaltyProfiles } from '@/store/loyalty/actions';
import { getOrder } from '@/store/order/actions';
import { isIOS } from '@/utils/system';
import { dispatch, select } from './connection';
import { isId, type Link, parseLink } from './links';
import { NavigationService } from './NavigationService';
import { openRiderChat } from './openRiderChat';

/** Starts handling push notifications, once the customer has allowed them. */
export function configPushNotification() {
  configurePush({
    onNotification(push) {
      if (isIOS && push.userInteraction) sendPushNotificationData(push.data);
      const channelId = getChannelId(push);
      if (isId(channelId)) receiveRiderMessage(channelId, push);
      else if (push.userInteraction) NavigationService.openUrl(getLink(push));
      else if (push.foreground) receive(push);
    },
    onAction: ({ data }) => sendPushNotificationData(data),
  });
}

const getLink = ({ data }: Push) => (isIOS ? data.ab_uri : data.uri) ?? '';

/** Pushes about a conversation come from the chat service, or from our own service with a link. */
function getChannelId(push: Push) {
  const isLink = parseLink(getLink(push))?.host === 'sendbird_chat';
  return isLink ? readExtra(push.data).channelId : getSendBirdChannelId(push.data);
}

/** The conversation opens only when the customer has pressed the notification. */
function receiveRiderMessage(channelId: string, { userInteraction }: Push) {
  if (!userInteraction) {
    // After a sign-out a late push must not change anything.
    if (select(selectIsLoggedIn)) dispatch(receiveChatPush(channelId));
    return;
  }
  sendEvent('Open Chat from Notification');
  openRiderChat(channelId);
}

/** A push that arrives while the app is open: what it reports is loaded again. */
function receive(push: Push) {
  const { data } = push;
  if (data.push_source === 'FUGU') return dispatch(getUnreadCount.request(readSupportChat(data)));
  const link = parseLink(getLink(push));
  if (link) updates[link.host]?.(link, data);
}

const updates: Readonly<Record<string, (link: Link, data: PushData) => void>> = {
  orders({ query, segments }) {
    const orderId = query.orderId ?? segments[0];
    // A late push must not take a customer who has signed out to the login.
    if (isId(orderId) && select(selectIsLoggedIn)) dispatch(getOrder.request({ orderId }));
  },
  grouporder({ query: { groupCartId: cartId } }, data) {
    if (!isId(cartId)) return;
    const { type: eventType = '', users = [] } = readExtra(data);
    if (eventType) sendEvent('Receive Updates Group Order', { eventType, users, groupCartId: cartId }, { alsoBraze: true });
    dispatch(handleGroupOrderNotification({ eventType, users, cartId }));
  },
  loyalty() {
    dispatch(getLoyaltyProfiles.request());
    // This push shows no notification of its own: the notice of a new tier is loaded instead.
    dispatch(getLoyaltyNotification.request());
  },
  chat: (_, data) => dispatch(getUnreadCount.request(readExtra(data))),
};

function readSupportChat({ chat_transaction_id: orderId, user_unique_key: keys = [] }: PushData) {
  const isRider = (key: string) => key.startsWith('driver');
  return { orderId, userId: keys.findLast((key) => !isRider(key)), fleetId: keys.findLast(isRider) };
}

type Extra = { readonly type?: string; readonly users?: readonly string[]; readonly channelId?: string };

/** On an iPhone the extra data is an object, on other phones a JSON text. */
function readExtra(data: PushData): Extra {
  if (isIOS) return data as Extra;
  try {
    return JSON.parse(data.extra ?? '{}');
  } catch {
    return {};
  }
}
