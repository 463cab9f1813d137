import { type PlainTextKey, translate } from '@/i18n/translate';
import { DeliveryType as types } from '@/model/merchant/merchant';
import { hasRider, type OrderStatusDisplayType } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { getFormattedDateString } from '@/utils/date';

type StatusText = { readonly subTitle: string; readonly title: string; readonly description: string };

const none: StatusText = { subTitle: '', title: '', description: '' };

type Pair<Key> = Key extends `${infer Name}.subtitle` ? (`${Name}.title` extends PlainTextKey ? Name : never) : never;
/** Texts that consist of a line and a headline. */
const pair = (name: Pair<PlainTextKey>): StatusText => ({ ...none, subTitle: translate(`${name}.subtitle`), title: translate(`${name}.title`) });

/** The three lines above an ongoing order; empty ones aren't shown. */
export function getOrderStatusText(order: Order, shown: OrderStatusDisplayType): StatusText {
  const { deliveryType } = order;
  if (deliveryType === types.FIRST_PARTY_OWNFLEET_KX) return getTextOfParentFirm(order, shown) ?? getCommonText(order, shown);
  return getCommonText(order, shown);
}

function getCommonText({ deliveryType, readyToPickupAt }: Order, shown: OrderStatusDisplayType): StatusText {
  const isPickup = deliveryType === types.SELF_PICKUP;
  const isDelayed = deliveryType === types.DELAYED;
  switch (shown) {
    case 'PAYMENT_PROCESS':
      return pair('history_processing_text');
    case 'WAIT_CONFIRM':
      return pair(isPickup ? 'history_self_pickup_ready' : deliveryType === types.OWNFLEET_3P ? 'history_3p_ready_text' : 'history_delayed_ready');
    case 'SEARCH_RIDER':
      return pair(isDelayed ? 'history_delayed_finding_rider' : 'history_ready_text');
    case 'RE_SEARCH_RIDER':
      return pair('histroy_reassign_text');
    case 'PREPARE_FOOD':
      if (isPickup) return getPickupText(readyToPickupAt);
      if (deliveryType === types.OWNFLEET_3P) return pair('history_3p_preparing_text');
      if (deliveryType === types.AHA_3P) return pair('history_aha_ready_text');
      return pair(isDelayed ? 'history_delayed_accepted' : 'history_preparing_text');
    case 'READY_TO_FOOD':
      if (!isPickup) return pair('history_delayed_assigned');
      return { ...pair('history_self_pickup_prepared'), description: translate('history_self_pickup_prepared.description') };
    case 'DELIVERING':
      return pair('history_delivering_text');
    case 'ARRIVED':
    case 'DELIVERED':
    case 'CANCELED':
      return isPickup ? pair('history_self_pickup_delivered') : none;
    default:
      return none;
  }
}

function getPickupText(readyToPickupAt?: string): StatusText {
  const eta = getFormattedDateString(readyToPickupAt, 'HH:mm');
  const title = eta ? translate('history_self_pickup_preparing.title', { eta }) : translate('history_delayed_accepted.title');
  return { ...none, subTitle: translate('history_self_pickup_preparing.subtitle'), title };
}

const ofParentFirm = (
  name: 'payment_processing' | 'place_order' | 'rider_accepted_pickup' | 'rider_notified' | 'rider_delivering' | 'rider_arrived',
) => translate(`delivery_content.hestrel.order_status.${name}.title`);

/** Orders with the parent firm's couriers have their own texts for most statuses. */
function getTextOfParentFirm(order: Order, shown: OrderStatusDisplayType): StatusText | undefined {
  switch (shown) {
    case 'PAYMENT_PROCESS':
      return { ...none, subTitle: ofParentFirm('payment_processing') };
    case 'WAIT_CONFIRM':
      return { ...none, subTitle: ofParentFirm('place_order') };
    case 'PREPARE_FOOD': {
      const name = hasRider(order) ? 'rider_accepted_pickup' : 'rider_notified';
      return { ...none, subTitle: ofParentFirm(name), description: translate(`delivery_content.hestrel.order_status.${name}.message`) };
    }
    case 'DELIVERING':
      return { ...none, title: ofParentFirm('rider_delivering') };
    case 'ARRIVED':
    case 'DELIVERED':
    case 'CANCELED':
      return { ...none, title: ofParentFirm('rider_arrived') };
    default:
      return undefined;
  }
}

/** How an order has ended, in a few words. */
export function getOrderEndText({ status, deliveryType }: Order) {
  if (status === 'DELETED') return translate('empty.title.cancel_payment');
  if (status === 'CANCELED') return translate('status_cancelled');
  if (deliveryType === types.OWNFLEET_3P) return translate('status_3p');
  return translate(deliveryType === types.SELF_PICKUP ? 'status_delivered_by_user' : 'status_delivered');
}

/** Whether the expected time is shown in addition to the status. */
export function needShowEtaText({ cookingTime, deliveryType, status }: Order) {
  if (typeof cookingTime !== 'number') return false;
  if (deliveryType === types.DELAYED) return status === 'READY' || status === 'ASSIGNED';
  return (deliveryType === types.AHA_3P || deliveryType === types.OWNFLEET_3P) && status === 'ASSIGNED';
}

const DEFAULT_COOKING_TIME = 30;

/** The minutes that a partner promises: "30-40". */
export const getPartnerEta = ({ deliveryType, cookingTime = DEFAULT_COOKING_TIME }: Order) =>
  deliveryType === types.AHA_3P ? `${cookingTime}` : `${cookingTime}-${cookingTime + 10}`;

export function getEtaText(order: Order) {
  const { merchantType, deliveryType, cookingTime = DEFAULT_COOKING_TIME } = order;
  if (merchantType === 'KVS') return translate('history_3p_eta_nextday_text');
  if (deliveryType === types.AHA_3P || deliveryType === types.OWNFLEET_3P) return translate('history_3p_eta_text', { eta: getPartnerEta(order) });
  if (deliveryType === types.DELAYED) return translate('history_delayed_eta_text', { eta: `${cookingTime}-${cookingTime + 15}` });
  return '';
}
