import { createSelector } from '@reduxjs/toolkit';
import { getCardMethod, getPaymentType, type LinkedApp, type PaymentMethodTypes, type PaymentTypes, type SavedCard } from '@/model/payment/method';
import type { RootState } from '@/store';
import { selectAllowedPostPaidExpress } from '@/store/account/auth';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectExpressPaymentMethodConfigs } from '@/store/app/configs';
import { selectExpressPaymentMethodInfos, selectIsMethodActive } from '@/store/app/paymentMethods';
import { selectPaymentMethodType, withoutLinked } from '@/store/payment/methods';
import { selectLinkedApp, selectLinkedApps, selectUserCards } from '@/store/payment/payment';

type Choice = { readonly method: PaymentMethodTypes; readonly card: SavedCard | null };

/** The method chosen for orders, if parcels accept it too; else a saved card or wallet that they accept, or cash. */
function choose(state: RootState): Choice {
  if (selectAllowedPostPaidExpress(state)) return { method: 'POSTPAID', card: null };
  const isAccepted = (name?: PaymentTypes) => selectIsMethodActive(state, name, true);
  const methods = selectExpressPaymentMethodInfos(state).filter((method) => isAccepted(getPaymentType(method)));
  const shared = selectPaymentMethodType(state);
  const method = shared === 'CASH' && state.express.isCashByRecipient ? 'CASH_BY_RECIPIENT' : shared;
  const card = selectPaymentCard(state);
  if (method === 'SAVED' ? card && isAccepted(getCardMethod(card)) : methods.includes(method)) return { method, card };

  const savedCard = methods.includes('ONEPAY_CC') && selectUserCards(state).find(({ gateway }) => gateway === 'ONEPAY');
  if (savedCard) return { method: 'SAVED', card: savedCard };
  return { method: methods.find((one) => selectLinkedApp(state, one)) ?? 'CASH', card: null };
}

const noApps: readonly LinkedApp[] = [];

/** The linked wallets to choose from, if parcels accept any. */
export const selectExpressLinkedApps = createSelector([selectLinkedApps, selectExpressPaymentMethodConfigs], (linkedApps, entries) =>
  linkedApps.some(({ name }) => entries.some((entry) => entry.name === name)) ? linkedApps : noApps,
);

export const selectOtherExpressMethods = createSelector([selectExpressPaymentMethodInfos, selectExpressLinkedApps], withoutLinked);

/** How the next parcel is paid. */
export const selectExpressPaymentMethod = (state: RootState) => choose(state).method;
export const selectExpressPaymentCard = (state: RootState) => choose(state).card;
