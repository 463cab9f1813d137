import { createSelector } from '@reduxjs/toolkit';
import { type CheckoutRequest, getPriceKey } from '@/model/checkout/checkoutRequest';
import { UserCartStatus } from '@/model/groupOrder/groupCart';
import { toOrderDish } from '@/model/merchant/dish';
import { DeliveryType } from '@/model/merchant/merchant';
import { LONGEST_NOTE } from '@/model/note';
import type { RootState } from '@/store';
import { selectUser } from '@/store/account/auth';
import { selectAddress, selectOrderToAddress } from '@/store/address/address';
import { selectRiderNote } from '@/store/address/addressScreen';
import { selectRiderTipConfigs, selectShowDoorToDoor } from '@/store/app/configs';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { selectMerchantIdOfActiveBasket } from '@/store/basket/basket';
import { selectBasketConfirmedAdult, selectBasketLines } from '@/store/basket/merchantBasket';
import { selectCartRulesDiscount, selectIsOnD2DOption, selectNotes, selectSelectedMerchantId } from '@/store/checkout/checkout';
import { selectPaymentOption } from '@/store/checkout/paymentOption';
import { selectRiderTip } from '@/store/checkout/riderTip';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { selectGroupOrderCart, selectGroupOrderMerchantId } from '@/store/groupOrder/groupOrder';
import { selectChosenLoyaltyOption } from '@/store/loyalty/loyalty';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { selectMerchantInfo } from '@/store/merchant/merchantState';
import { selectPaymentMethodType } from '@/store/payment/methods';

/** The merchant of the basket at the checkout. Pricing and ordering both use this, so that they mean the same basket. */
export function selectCheckoutMerchantId(state: RootState, asked?: string | null) {
  const last = selectSelectedMerchantId(state);
  if (selectIsMultiBasketsEnabled(state)) return asked || last || '';
  return selectMerchantIdOfActiveBasket(state) || asked || last || selectGroupOrderMerchantId(state) || '';
}

/** Only our own riders bring an order up to the door. */
export function selectIsDoorToDoorOffered(state: RootState, merchantId: string) {
  const merchant = selectMerchantInfo(state, merchantId);
  const isPickup = selectChosenDeliveryType(state, merchantId) === DeliveryType.SELF_PICKUP;
  return selectShowDoorToDoor(state) && merchant !== undefined && !isPickup && merchant.deliveryType !== DeliveryType.OWNFLEET_3P;
}

/** A tip can be given to riders of some delivery types, unless the order is paid in cash. */
export const selectIsRiderTipOffered = (state: RootState, merchantId: string) =>
  selectPaymentMethodType(state) !== 'CASH' &&
  (selectRiderTipConfigs(state).applicableDeliveryType ?? []).includes(selectChosenDeliveryType(state, merchantId));

const selectDestination = createSelector([selectAddress, selectOrderToAddress, selectRiderNote], ({ lng, lat }, toAddress, remark) => ({
  toAddress,
  // A stored address can have a longer note than the service takes.
  toAddressDetail: remark.slice(0, LONGEST_NOTE),
  toLocation: [lng, lat] as const,
}));

const selectGroupCart = (state: RootState, asked?: string | null) => {
  const cart = selectGroupOrderCart(state);
  return cart?.merchantId === selectCheckoutMerchantId(state, asked) ? cart : null;
};

/** The basket for which a note at the checkout is: that of a group order by its cart, the customer's own by its merchant. */
export const selectNotedBasketId = (state: RootState, asked?: string | null) =>
  selectGroupCart(state, asked)?.id ?? selectCheckoutMerchantId(state, asked);
export const selectMemo = (state: RootState, asked?: string | null) => selectNotes(state)[selectNotedBasketId(state, asked)] ?? null;

/** The dishes that the members of a group order have confirmed, or else the customer's own basket. */
const selectDishes = createSelector(
  [selectGroupCart, (state: RootState, asked?: string | null) => selectBasketLines(state, selectCheckoutMerchantId(state, asked))],
  (cart, lines) => {
    const members = cart?.groupUserDish.filter(({ status }) => status === UserCartStatus.CONFIRMED);
    return {
      dishes: (members?.flatMap(({ dishes }) => dishes) ?? lines).map(toOrderDish),
      ...(cart && { groupCartId: cart.id, groupUserDish: members, updatedCount: cart.updatedCount }),
    };
  },
);

/** The chosen extras (to the door, tip, coupon, coins), if this order can have them. */
const selectWishes = createSelector(
  [
    (state: RootState, asked?: string | null) =>
      selectIsOnD2DOption(state) && selectIsDoorToDoorOffered(state, selectCheckoutMerchantId(state, asked)),
    (state: RootState, asked?: string | null) => (selectIsRiderTipOffered(state, selectCheckoutMerchantId(state, asked)) ? selectRiderTip(state) : 0),
    selectAppliedCouponCode,
    selectChosenLoyaltyOption,
    selectCartRulesDiscount,
  ],
  (isDoorToDoor, riderTipAmount, couponCode, coins, cartRules) => ({
    pointAmount: coins?.points,
    ...(isDoorToDoor && { service: { doorToDoor: true as const } }),
    ...(couponCode && { coupon: { code: [couponCode] } }),
    cartRule: { code: cartRules?.items?.map(({ code }) => code) ?? [] },
    ...(riderTipAmount > 0 && { riderTipAmount }),
  }),
);

/** The request with which the service prices the basket and creates the order. */
export const selectCheckoutRequest = createSelector(
  [
    selectCheckoutMerchantId,
    (state: RootState, asked?: string | null) => selectChosenDeliveryType(state, selectCheckoutMerchantId(state, asked)),
    selectDishes,
    selectDestination,
    selectPaymentOption,
    selectWishes,
    selectUser,
    selectMemo,
    (state: RootState, asked?: string | null) => selectBasketConfirmedAdult(state, selectCheckoutMerchantId(state, asked)),
  ],
  (merchantId, deliveryType, { dishes, ...group }, destination, payment, wishes, user, memo, confirmedIsAdult): CheckoutRequest => ({
    dishes,
    ...destination,
    payment,
    deliveryType,
    toPhone: user?.phone,
    memo,
    userId: user?.id,
    merchantId,
    confirmedIsAdult,
    ...group,
    ...wishes,
  }),
);

/** Changes with everything that affects the price. */
export const selectPriceKey = createSelector([selectCheckoutRequest], getPriceKey);
