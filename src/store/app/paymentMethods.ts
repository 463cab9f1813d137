/*
 * Derives from the state which payment methods are offered, which one is chosen, and whether a
 * method, a saved card or a linked wallet can be used now. The service configures two lists, an
 * ordinary and an express one. The offers are memoized for each list, while the yes-or-no checks
 * look up an entry by name. For an express order, a card or wallet has to pass the ordinary list
 * as well as the express one.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { PaymentMethodConfig } from '@/model/app/serverConfigs';
import { getCardMethod, getPaymentType, type LinkedApp, type PaymentTypes, type SavedCard } from '@/model/payment/method';
import { getExpressPaymentMethodInfos, getPaymentMethodInfos } from '@/model/payment/offers';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import { selectExpressPaymentMethodConfigs, selectPaymentMethodConfigs } from '@/store/app/configs';
import { selectAbTestOnePayGateway } from '@/store/app/remoteConfigs';
import { isIOS } from '@/utils/system';

/** The method chosen for the next order, as the service calls it. */
export const selectPaymentType = ({ appScreen: { paymentMethod, paymentCard } }: RootState) => getPaymentType(paymentMethod, paymentCard);

/**
 * `isIOS` is a constant of the platform, so it needs no input selector; a new list is made only
 * when the entries, the gateway variant or the user id change.
 */
export const selectPaymentMethodInfos = createSelector(
  [selectPaymentMethodConfigs, selectAbTestOnePayGateway, selectUserId],
  (entries, isOnePay, userId) => getPaymentMethodInfos(entries, { isOnePay, userId, hasApplePay: isIOS }),
);

export const selectExpressPaymentMethodInfos = createSelector(
  [selectExpressPaymentMethodConfigs, selectAbTestOnePayGateway, selectUserId],
  (entries, isOnePay, userId) => getExpressPaymentMethodInfos(entries, { isOnePay, userId, hasApplePay: isIOS }),
);

const selectEntries = (state: RootState, isExpress: boolean) =>
  isExpress ? selectExpressPaymentMethodConfigs(state) : selectPaymentMethodConfigs(state);
/**
 * Upper and lower case don't matter. Entries without a name are skipped first, since otherwise an
 * undefined `name` would match them.
 */
const findEntry = (entries: readonly PaymentMethodConfig[], name?: string) =>
  entries.find((entry) => entry.name !== undefined && entry.name.toLowerCase() === name?.toLowerCase());

/** Whether the service takes payments by this method now. Parcels accept other methods than food. */
export const selectIsMethodActive = (state: RootState, name: PaymentTypes | undefined, isExpress = false) =>
  findEntry(selectEntries(state, isExpress), name)?.isActive === true;

/** Whether a saved card can be chosen. */
export function selectIsCardActive(state: RootState, card: SavedCard, isExpress = false) {
  // A missing entry becomes an empty object, so both flags are undefined and the card can't be
  // chosen.
  const { isActive, isVisible } = findEntry(selectPaymentMethodConfigs(state), card.gateway === 'ONEPAY' ? 'ONEPAY_CC' : 'CARD') ?? {};
  return isActive === true && isVisible === true && (!isExpress || selectIsMethodActive(state, getCardMethod(card), true));
}

/** Whether a linked wallet can be chosen. */
export function selectIsWalletActive(state: RootState, { name }: LinkedApp, isExpress = false) {
  const isActive = findEntry(selectPaymentMethodConfigs(state), name)?.isActive === true;
  // For food this finds the same entry again, so only visibility is added to the check. For a
  // parcel, a wallet that is active in the ordinary list but hidden in the express one gives
  // false.
  const entry = findEntry(selectEntries(state, isExpress), name);
  return isActive && entry?.isActive === true && entry.isVisible === true;
}
