import { type DeliveryType, DeliveryType as types } from '../../src/model/merchant/merchant';
import { getIsOrderCompleted } from '../../src/model/order/status';
import { inLanguage } from '../language';
import { refuse } from '../refuse';
import { riders } from '../seed/riders';
import type { ServiceOrder } from './orderRecord';

/** The next status of an order, and after how many seconds it is reached. */
type Step = { readonly after: number; take(order: ServiceOrder, at: Date): Partial<ServiceOrder> };

const accept: Step = {
  after: 20,
  take: (order, at) => ({ status: 'ACCEPTED', acceptedAt: at.toISOString(), cookingTime: order.cookingTime ?? 20 }),
};
const findRider: Step = {
  after: 30,
  take: (order, at) => ({ ...assign.take(order, at), ...getRider(order), pickupJobId: `pickup-${order.id}`, deliveryJobId: `delivery-${order.id}` }),
};
/** A partner delivers the order, and doesn't name the rider. */
const assign: Step = { after: 30, take: (_, at) => ({ status: 'ASSIGNED', assignedAt: at.toISOString(), canUserCancel: false }) };
const pick: Step = { after: 45, take: (_, at) => ({ status: 'PICKED', pickedAt: at.toISOString() }) };
const deliver: Step = {
  after: 60,
  take: ({ rider }, at) => ({
    status: 'DELIVERED',
    deliveredAt: at.toISOString(),
    orderReview: { canReviewRider: Boolean(rider), canReviewMerchant: true },
  }),
};
const complete: Step = { after: 30, take: (_, at) => ({ status: 'COMPLETED', completedAt: at.toISOString() }) };

/** The merchant first sets the cooking time; only then a rider is searched. */
const confirm: Step = { after: 25, take: (order, at) => ({ confirmedAt: at.toISOString(), cookingTime: order.cookingTime ?? 20 }) };

const COOKING = 45;
const cook: Step = {
  after: 20,
  take: (order, at) => ({ ...assign.take(order, at), readyToPickupAt: new Date(at.getTime() + COOKING * 1000).toISOString() }),
};
const serve: Step = { after: COOKING, take: () => ({ status: 'READY_TO_PICK' }) };
/** Only the customer can confirm the pickup. */
const fetchOrder: Step = { ...deliver, after: Number.POSITIVE_INFINITY };

const byOwnRider = [accept, findRider, pick, deliver, complete];
const byPartner = [accept, assign, pick, deliver, complete];

/** The steps of an order for each delivery type, after the merchant has got it. */
const stepsByDelivery: Readonly<Record<DeliveryType, readonly Step[]>> = {
  [types.DELIVERY]: byOwnRider,
  // These couriers report late, so the app shows such an order as being delivered before they do.
  [types.FIRST_PARTY_OWNFLEET_KX]: [{ ...accept, after: 45 }, ...byOwnRider.slice(1)],
  [types.TOOKAN]: byOwnRider,
  [types.OWNFLEET_3P]: byPartner,
  [types.AHA_3P]: byPartner,
  [types.DELAYED]: [confirm, findRider, pick, deliver, complete],
  [types.SELF_PICKUP]: [cook, serve, fetchOrder, complete],
};

const getNextStep = ({ deliveryType, stepsTaken }: ServiceOrder) => stepsByDelivery[deliveryType][stepsTaken];

/** When the order reaches its next status; undefined if there is none. */
export function getNextTime(order: ServiceOrder) {
  const step = getIsOrderCompleted(order.status) && order.status !== 'DELIVERED' ? undefined : getNextStep(order);
  return step && order.lastStepAt + step.after * 1000;
}

export function takeStep(order: ServiceOrder, at = Date.now()) {
  const step = getNextStep(order);
  if (!step) return;
  Object.assign(order, step.take(order, new Date(at)), { stepsTaken: order.stepsTaken + 1, lastStepAt: at });
}

const progress: Readonly<Partial<Record<ServiceOrder['status'], string>>> = {
  READY: 'The shop has the order',
  ACCEPTED: 'The shop has accepted it',
  ASSIGNED: 'A rider is on the way',
  READY_TO_PICK: 'The food is ready',
  PICKED: 'The rider has the food',
  DELIVERED: 'It’s at the door',
  COMPLETED: 'It’s completed',
};
const pickupProgress: typeof progress = { ...progress, ASSIGNED: 'The shop is cooking', DELIVERED: 'The customer has fetched it' };
/** Describes the progress for the desk. */
export const describeProgress = ({ status, deliveryType }: ServiceOrder) => (deliveryType === types.SELF_PICKUP ? pickupProgress : progress)[status];

/** The rider gives the order back, and another one is searched. */
export function withdrawRider(order: ServiceOrder) {
  if (order.status !== 'ASSIGNED' || !order.rider) refuse(409, inLanguage('Đơn này không có tài xế để rút.', 'This order has no rider to withdraw.'));
  Object.assign(order, {
    rider: undefined,
    riderId: undefined,
    chat: undefined,
    stepsTaken: stepsByDelivery[order.deliveryType].indexOf(findRider),
    lastStepAt: Date.now(),
  });
}

/** The next rider in the list, so that one who has given the order back doesn't get it again at once. */
function getRider({ id, number, ridersFound }: ServiceOrder) {
  const rider = riders[(number + ridersFound) % riders.length];
  return { rider, riderId: rider?.fleetId, ridersFound: ridersFound + 1, chat: { started: true, channelId: `chat-${id}-${rider?.fleetId}` } };
}
