import { createSelector } from '@reduxjs/toolkit';
import type { PaymentMethodConfig } from '@/model/app/serverConfigs';
import { getPaymentType, type PaymentTypes } from '@/model/payment/method';
import { getExpressPaymentMethodInfos, getPaymentMethodInfos } from '@/model/payment/offers';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import { selectExpressPaymentMethodConfigs, selectPaymentMethodConfigs } from '@/store/app/configs';
import { selectAbTestOnePayGateway } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import { isIOS } from '@/utils/system';

/** The method chosen for the next order, as the service calls it. */
export const selectPaymentType = ({ appScreen: { paymentMethod, paymentCard } }: RootState) => getPaymentType(paymentMethod, paymentCard);

export const selectPaymentMethodInfos = createSelector(
  [selectPaymentMethodConfigs, selectAbTestOnePayGateway, selectUserId],
  (entries, isOnePay, userId) => getPaymentMethodInfos(entries, { isOnePay, userId, hasApplePay: isIOS }),
);

export const selectExpressPaymentMethodInfos = createSelector(
  [selectExpressPaymentMethodConfigs, selectAbTestOnePayGateway, selectUserId],
  (entries, isOnePay, userId) => getExpressPaymentMethodInfos(entries, { isOnePay, userId, hasApplePay: isIOS }),
);

const isDisabled = (entries: readonly PaymentMethodConfig[], name: PaymentTypes) =>
  entries.find((entry) => entry.name?.toLowerCase() === name.toLowerCase())?.isActive !== true;
const getVisible = (entries: readonly PaymentMethodConfig[]): Partial<Record<PaymentTypes, boolean>> =>
  Object.fromEntries(entries.map(({ name = '', isVisible = false }) => [name, isVisible]));

/** The methods that a payment by card or wallet may need, and whether the service has switched them off. */
const switchable = ['CARD', 'ONEPAY_CC', 'MOMO', 'ZALO', 'VTP', 'ONEPAY_AP', 'ZALOPAY_NAPAS', 'APPOTA'] as const;
export const selectIsPaymentsDisabled = createSelector(
  [selectPaymentMethodConfigs],
  (entries) => Object.fromEntries(switchable.map((name) => [name, isDisabled(entries, name)])) as Record<(typeof switchable)[number], boolean>,
);
export const selectPaymentsVisible = createSelector([selectPaymentMethodConfigs], getVisible);
export const selectExpressPaymentsVisible = createSelector([selectExpressPaymentMethodConfigs], getVisible);

/** A method that the service has no name for can't be paid by. */
export const useSelectedConfigDisabled = (name: PaymentTypes | undefined, isExpress = false) =>
  useSelector((state) => !name || isDisabled(isExpress ? selectExpressPaymentMethodConfigs(state) : selectPaymentMethodConfigs(state), name));
