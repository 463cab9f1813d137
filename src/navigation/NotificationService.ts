import type { Push, PushData } from '@/model/app/push';
import { getSendBirdChannelId } from '@/model/chat/conversation';
import { configurePush } from '@/platform/push';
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

/** Lets pushes in, once the customer has allowed them. */
export function configPushNotification() {
  configurePush({
    onNotification(push) {
      if (isIOS && push.userInteraction) sendPushNotificationData(push.data);
      const channelId = getChannelId(push);
      if (isId(channelId)) hearRider(channelId, push);
      else if (push.userInteraction) NavigationService.openUrl(getLink(push));
      else if (push.foreground) receive(push);
    },
    onAction: ({ data }) => sendPushNotificationData(data),
  });
}

const getLink = ({ data }: Push) => (isIOS ? data.ab_uri : data.uri) ?? '';

/** Pushes about a conversation come from the chat service, or from the service itself with a link. */
function getChannelId(push: Push) {
  const isLink = parseLink(getLink(push))?.host === 'sendbird_chat';
  return isLink ? readExtra(push.data).channelId : getSendBirdChannelId(push.data);
}

/** The conversation opens when the customer wants to see it. */
function hearRider(channelId: string, { userInteraction }: Push) {
  if (!userInteraction) {
    // A late push is no business of whoever is there now.
    if (select(selectIsLoggedIn)) dispatch(receiveChatPush(channelId));
    return;
  }
  sendEvent('Open Chat from Notification');
  openRiderChat(channelId);
}

/** The customer is in the app: what the push tells of is read anew. */
function receive(push: Push) {
  const { data } = push;
  if (data.push_source === 'FUGU') return dispatch(getUnreadCount.request(readSupportChat(data)));
  const link = parseLink(getLink(push));
  if (link) updates[link.host]?.(link, data);
}

const updates: Readonly<Record<string, (link: Link, data: PushData) => void>> = {
  orders({ query, segments }) {
    const orderId = query.orderId ?? segments[0];
    // Who has signed out isn't led to the login by a late push.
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
    // Nobody sees the push itself: the wallet tells of a new tier.
    dispatch(getLoyaltyNotification.request());
  },
  chat: (_, data) => dispatch(getUnreadCount.request(readExtra(data))),
};

function readSupportChat({ chat_transaction_id: orderId, user_unique_key: keys = [] }: PushData) {
  const isRider = (key: string) => key.startsWith('driver');
  return { orderId, userId: keys.findLast((key) => !isRider(key)), fleetId: keys.findLast(isRider) };
}

type Extra = { readonly type?: string; readonly users?: readonly string[]; readonly channelId?: string };

/** An iPhone gets what comes with a link laid out, any other phone as a text. */
function readExtra(data: PushData): Extra {
  if (isIOS) return data as Extra;
  try {
    return JSON.parse(data.extra ?? '{}');
  } catch {
    return {};
  }
}
