import { createSelector } from '@reduxjs/toolkit';
import { type CheckoutRequest, getPriceKey } from '@/model/checkout/checkoutRequest';
import { UserCartStatus } from '@/model/groupOrder/groupCart';
import { toOrderDish } from '@/model/merchant/dish';
import { DeliveryType } from '@/model/merchant/merchant';
import type { RootState } from '@/store';
import { selectUser } from '@/store/account/auth';
import { selectAddress, selectAddressDetail, selectAddressRemark, selectOrderToAddress } from '@/store/address/address';
import { selectRiderTipConfigs, selectShowDoorToDoor } from '@/store/app/configs';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { selectMerchantIdOfActiveBasket } from '@/store/basket/basket';
import { selectBasketConfirmedAdult, selectBasketLines } from '@/store/basket/merchantBasket';
import { selectCartRulesDiscount, selectIsOnD2DOption, selectMemo, selectSelectedMerchantId } from '@/store/checkout/checkout';
import { selectPaymentOption } from '@/store/checkout/paymentOption';
import { selectRiderTip } from '@/store/checkout/riderTip';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { selectGroupOrderCart, selectGroupOrderMerchantId } from '@/store/groupOrder/groupOrder';
import { selectChosenLoyaltyOption } from '@/store/loyalty/loyalty';
import { selectChosenDeliveryType, selectMerchant } from '@/store/merchant/merchantScreen';
import { selectPaymentMethodType } from '@/store/payment/methods';

/** Whose basket is checked out. Checking it and ordering it ask here, so that they mean the same one. */
export function selectCheckoutMerchantId(state: RootState, asked?: string | null) {
  const last = selectSelectedMerchantId(state);
  if (selectIsMultiBasketsEnabled(state)) return asked || last || '';
  return selectMerchantIdOfActiveBasket(state) || asked || last || selectGroupOrderMerchantId(state) || '';
}

/** Only our own riders go up to the door. */
export function selectIsDoorToDoorOffered(state: RootState, merchantId: string) {
  const merchant = selectMerchant(state, merchantId);
  const isPickup = selectChosenDeliveryType(state, merchantId) === DeliveryType.SELF_PICKUP;
  return selectShowDoorToDoor(state) && merchant !== null && !isPickup && merchant.deliveryType !== DeliveryType.OWNFLEET_3P;
}

/** Some riders can be given a tip, as long as the order isn't paid in cash. */
export const selectIsRiderTipOffered = (state: RootState, merchantId: string) =>
  selectPaymentMethodType(state) !== 'CASH' &&
  (selectRiderTipConfigs(state).applicableDeliveryType ?? []).includes(selectChosenDeliveryType(state, merchantId));

const selectDestination = createSelector(
  [selectAddress, selectOrderToAddress, selectAddressRemark, selectAddressDetail],
  ({ lng, lat }, toAddress, remark, detail) => ({ toAddress, toAddressDetail: remark || detail, toLocation: [lng, lat] as const }),
);

const selectGroupCart = (state: RootState, asked?: string | null) => {
  const cart = selectGroupOrderCart(state);
  return cart?.merchantId === selectCheckoutMerchantId(state, asked) ? cart : null;
};

/** Of a group order only what its members have confirmed; else the customer's own basket. */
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

/** What the customer has chosen beside the dishes, as far as this order can have it. */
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

/** The basket as the service is told of it: to check it, to price it, and to make an order of it. */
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

/** All that the price depends on at the moment. */
export const selectPriceKey = createSelector([selectCheckoutRequest], getPriceKey);
