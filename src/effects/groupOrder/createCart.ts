import type { FixedTask } from 'typed-redux-saga';
import { call, delay, join, put, race, select, spawn } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { requireUserId } from '@/effects/requireUserId';
import { refusal } from '@/model/errors';
import type { GroupCart } from '@/model/groupOrder/groupCart';
import { createShareableLink } from '@/navigation/groupOrderLink';
import { sendEvent } from '@/platform/vendors/analytics';
import { checkValidShortLink, generateReferralLink } from '@/platform/vendors/attribution';
import { groupOrderService } from '@/services/GroupOrderService';
import { withId } from '@/services/withId';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { selectHeldQuantity } from '@/store/basket/merchantBasket';
import { type createGroupOrder, getGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { selectMerchant } from '@/store/merchant/merchantScreen';
import { findAfterLoss } from './findAfterLoss';
import { beginGroupBasket, readOwnLines } from './groupBasket';
import { changeGroup } from './leaveCart';

type Question = Parameters<typeof createGroupOrder.request>[0];

export function* createCart({ merchantId, shouldLeaveOrRemoveOldGroupOrder }: Question) {
  const userId = yield* requireUserId();
  // The customer has agreed to give up what is in the basket now, not what loads in the meantime.
  const isGivenUp = (yield* select(selectHeldQuantity, merchantId)) > 0;
  const own = yield* readOwnLines(merchantId);
  if (shouldLeaveOrRemoveOldGroupOrder) yield* changeGroup(yield* select(selectGroupOrderCart));
  const created = yield* postCart(merchantId, userId);
  const { useOneLink } = yield* select(selectGroupOrderFirebaseConfigs);
  const cart = useOneLink ? yield* addShortLink(created) : created;
  yield* beginGroupBasket(cart, own, isGivenUp);
  const { id: groupCartId, status } = cart;
  sendEvent('Create Group Order Success', { groupCartId, merchantId, status }, { alsoBraze: true });
  return cart;
}

function* postCart(merchantId: string, userId: string) {
  try {
    const cart = yield* apiCall(groupOrderService.createGroupOrder, merchantId, userId);
    if (!cart?.id) throw refusal('Create group error');
    return cart;
  } catch (error) {
    const found = yield* findAfterLoss(error, userId);
    if (found?.merchantId === merchantId && found.userId === userId) return found;
    // The service may know of a group order that this phone doesn't.
    yield* put(getGroupOrder.request(null));
    throw error;
  }
}

/** How long a new group order waits for its short link, in milliseconds. */
const LONGEST_WAIT = 3000;

/** Adds a link that also works where the app isn't installed. If it comes late, the group order begins without it. */
function* addShortLink(cart: GroupCart) {
  const finding = yield* spawn(findShortLink, cart);
  const { link, isLate } = yield* race({ link: join(finding), isLate: delay(LONGEST_WAIT) });
  if (isLate) yield* spawn(addLateLink, cart, finding);
  return link ? yield* saveLink(cart, link) : cart;
}

function* findShortLink(cart: GroupCart) {
  const link = (yield* makeShortLink(cart, 1)) || (yield* makeShortLink(cart, 2));
  sendEvent('Generate One Link', { groupCartId: cart.id }, { alsoBraze: true });
  return link;
}

function* addLateLink(cart: GroupCart, finding: FixedTask<string>) {
  const link = yield* join(finding);
  if (!link || (yield* select(selectGroupOrderCart))?.id !== cart.id) return;
  yield* saveLink(cart, link);
  yield* put(getGroupOrder.request(null));
}

function* saveLink(cart: GroupCart, link: string) {
  try {
    return withId(cart.id)(yield* apiCall(groupOrderService.hostRemoveUserOrDish, cart, { updatedCount: 0, link }));
  } catch {
    return { ...cart, link };
  }
}

function* makeShortLink(cart: GroupCart, attempt: 1 | 2) {
  const merchant = yield* select(selectMerchant, cart.merchantId);
  const { defaultThumbnail = '' } = yield* select(selectGroupOrderFirebaseConfigs);
  const preview = merchant && {
    af_force_deeplink: 'true',
    af_og_title: merchant.name,
    af_og_description: merchant.address || merchant.name,
    af_og_image: merchant.thumbnailImageUrl || defaultThumbnail,
  };
  const userParams = { deep_link_value: createShareableLink(cart), ...preview };
  let link = '';
  try {
    link = yield* call(generateReferralLink, { userParams, channel: 'groupOrder', campaign: 'groupOrder' });
  } catch (error) {
    sendEvent('Generate One Link failed', { exception: String(error) });
  }
  sendEvent(`Try generating One Link at ${attempt}`, { groupCartId: cart.id });
  return checkValidShortLink(link) ? link : '';
}
