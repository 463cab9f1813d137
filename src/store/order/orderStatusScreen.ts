import type { Failure } from '@/model/errors';
import type { Order } from '@/model/order/order';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectOrderDisclaimerConfigs } from '@/store/app/configs';
import { createReducer } from '@/store/createReducer';
import { cancelOrder, cancelOrderCancelled, cancelOrderConfirmed, getOrder, seenRiderTracking } from '@/store/order/actions';
import { cancelPaymentProcessing } from '@/store/payment/actions';

/** The loading state and error of one order; the records are in `orders`. */
type OrderStatusScreenState = {
  /** The order that is being loaded or cancelled, or was last. */
  readonly id: string | null;
  readonly isLoading: boolean;
  readonly error: Failure | null;
  /** The orders that the service is cancelling. */
  readonly cancellingIds: readonly string[];
  /** The orders whose rider the customer has seen on the map. */
  readonly seenRiderTracking: Readonly<Record<string, true>>;
};

const initialState: OrderStatusScreenState = { id: null, isLoading: false, error: null, cancellingIds: [], seenRiderTracking: {} };

export const orderStatusScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(seenRiderTracking, (state, { payload: { orderId } }) => {
      if (orderId && !state.seenRiderTracking[orderId]) state.seenRiderTracking = { ...state.seenRiderTracking, [orderId]: true };
    })
    .addCase(cancelPaymentProcessing.request, (state, { payload }) => {
      Object.assign(state, { id: payload, isLoading: true, error: null });
    })
    .addCases([getOrder.request, cancelOrder.request], (state, { payload: { orderId } }) => {
      Object.assign(state, { id: orderId, isLoading: true, error: null });
    })
    .addCase(cancelOrderConfirmed, (state, { payload }) => {
      state.cancellingIds = [...state.cancellingIds, payload.orderId];
    })
    .addCases([cancelOrder.success, cancelOrder.failure], (state, { meta }) => {
      state.cancellingIds = state.cancellingIds.filter((id) => id !== meta.question.orderId);
    })
    .addCases([cancelOrderCancelled, cancelPaymentProcessing.success, cancelPaymentProcessing.failure], (state) => {
      state.isLoading = false;
    })
    .addCases([getOrder.success, cancelOrder.success], (state, { meta }) => {
      if (meta.question.orderId === state.id) state.isLoading = false;
    })
    .addCases([getOrder.failure, cancelOrder.failure], (state, { payload, meta }) => {
      if (meta.question.orderId === state.id) Object.assign(state, { error: payload, isLoading: false });
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectIsOrderLoading = ({ orderStatusScreen: { id, isLoading } }: RootState, orderId: string) => id === orderId && isLoading;
export const selectIsOrderCancelling = (state: RootState, orderId: string) => state.orderStatusScreen.cancellingIds.includes(orderId);
export const selectOrderError = ({ orderStatusScreen: { id, error } }: RootState, orderId: string) => (id === orderId ? error : null);
export const selectRiderTrackingIsSeen = (state: RootState, orderId: string) => state.orderStatusScreen.seenRiderTracking[orderId] === true;

/** The note about the rider and the cancellation for an order in this status, if there is one. A self-pickup has no rider. */
export function selectOrderDisclaimer(state: RootState, { status, deliveryType }: Pick<Order, 'status' | 'deliveryType'>) {
  const disclaimer = selectOrderDisclaimerConfigs(state);
  return deliveryType !== 'SELF_PICKUP' && disclaimer.status.includes(status) ? disclaimer.message : undefined;
}
