import { createSelector } from '@reduxjs/toolkit';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { getPaymentMethodByType, type PaymentDisplay } from '@/model/payment/display';
import { getSaveChoice, isLinkableMethod, type LinkedApp, type PaymentMethodTypes, type SavedCard, SectionType } from '@/model/payment/method';
import type { RootState } from '@/store';
import { selectIsLoggedIn, selectUserId } from '@/store/account/auth';
import { selectAppPaymentMethod } from '@/store/app/appScreen';
import { selectLinkManualCardConfigs, selectPaymentMethodConfigs, selectStoredCardLimit } from '@/store/app/configs';
import { selectPaymentMethodInfos } from '@/store/app/paymentMethods';
import { selectAbTestOnePayGateway } from '@/store/app/remoteConfigs';
import {
  selectAreSavedPaymentsKnown,
  selectLinkedApp,
  selectLinkedApps,
  selectPaymentPromotions,
  selectSaveChoices,
  selectUserCards,
} from '@/store/payment/payment';

/** The method for the next order: the customer's choice, or cash when that can't be used now. */
export function selectPaymentMethodType(state: RootState): PaymentMethodTypes {
  const chosen = selectAppPaymentMethod(state);
  if (isLinkableMethod(chosen) && selectAreSavedPaymentsKnown(state) && !selectLinkedApp(state, chosen)) return 'CASH';
  if (chosen !== 'IC' && chosen !== 'ONEPAY_CC') return chosen;
  return selectAbTestOnePayGateway(state) ? 'ONEPAY_CC' : 'IC';
}

/** Whether the chosen wallet is still linked is known only once the saved payments have loaded. Until then it can't pay for an order. */
export const selectIsWalletUnknown = (state: RootState) =>
  isLinkableMethod(selectAppPaymentMethod(state)) && selectIsLoggedIn(state) && !selectAreSavedPaymentsKnown(state);

/** Whether a new card is saved when it pays: if the customer wants that and there is room for another card. */
export function selectSavesNewCard(state: RootState, method = selectPaymentMethodType(state)) {
  const choice = getSaveChoice(method);
  return choice !== undefined && selectSaveChoices(state)[choice] && selectUserCards(state).length < selectStoredCardLimit(state);
}

/** The linked wallet that the customer has chosen. */
export const selectPaymentApp = (state: RootState) => selectLinkedApp(state, selectAppPaymentMethod(state));

/** A linked wallet is listed among the saved payments, so the other methods leave it out. */
export const withoutLinked = (methods: readonly PaymentMethodTypes[], linkedApps: readonly LinkedApp[]) =>
  linkedApps.length === 0 ? methods : methods.filter((method) => !linkedApps.some(({ name }) => name === method));

/** The other methods to choose from. */
export const selectConvertToPaymentMethod = createSelector([selectPaymentMethodInfos, selectLinkedApps], withoutLinked);

export type SavedPaymentsSection =
  | { readonly type: 'CARD'; readonly title: string; readonly data: readonly SavedCard[] }
  | { readonly type: 'APP'; readonly title: string; readonly data: readonly LinkedApp[] };

export const selectSavedPaymentsSectionList = createSelector(
  [selectUserCards, selectLinkedApps, getCurrentLocale],
  (cards, linkedApps): readonly SavedPaymentsSection[] =>
    [
      { type: SectionType.CARD, title: translate('payment_subtitle.cards'), data: cards },
      { type: SectionType.APP, title: translate('payment_subtitle.account'), data: linkedApps },
    ].filter(({ data }) => data.length > 0) as readonly SavedPaymentsSection[],
);

/** Whether cards may be added without paying. */
function selectIsLinkManualCardEnabled(state: RootState) {
  const { enable, userWhitelist } = selectLinkManualCardConfigs(state);
  return enable || userWhitelist.includes(selectUserId(state) ?? '');
}

export type AddableTile = {
  readonly paymentMethod: PaymentDisplay | undefined;
  readonly isEnabled: boolean;
  readonly isVisible: boolean;
  /** The name of the wallet that is linked already. */
  readonly cardName?: string;
};
type AddablePaymentMethodSection = {
  readonly title: string;
  readonly type: SectionType;
  readonly data: readonly AddableTile[];
  /** The limit of saved cards is reached. */
  readonly reachLimit?: boolean;
};

const selectIsDomesticCardAddable = (state: RootState) =>
  selectPaymentMethodConfigs(state).find(({ name }) => name?.toUpperCase() === 'ZALOPAY_NAPAS')?.isAddable === true;

/** The payments that can still be added to the saved ones. */
export const selectAddablePaymentMethodSection = createSelector(
  [
    (state: RootState) => selectUserCards(state).length,
    selectStoredCardLimit,
    selectIsLinkManualCardEnabled,
    selectIsDomesticCardAddable,
    (state: RootState) => selectLinkedApp(state, 'MOMO'),
    getCurrentLocale,
  ],
  (count, limit, isManual, isDomesticCardAddable, momo): readonly AddablePaymentMethodSection[] => {
    const isEnabled = count < limit && isManual;
    return [
      {
        title: translate('add_payment.add_new_card'),
        type: SectionType.CARD,
        data: [
          { paymentMethod: getPaymentMethodByType('IC'), isEnabled, isVisible: true },
          { paymentMethod: getPaymentMethodByType('DC'), isEnabled, isVisible: isDomesticCardAddable },
        ],
        reachLimit: count >= limit,
      },
      {
        title: translate('add_payment.add_wallet'),
        type: SectionType.APP,
        data: [{ paymentMethod: getPaymentMethodByType('MOMO'), isEnabled: !momo, isVisible: true, cardName: momo?.account }],
      },
    ];
  },
);

export const selectPromotionsByMethod = createSelector([selectPaymentPromotions], (promotions) => {
  const texts: Partial<Record<PaymentMethodTypes, readonly string[]>> = {};
  for (const { method, content } of promotions) texts[method] = [...(texts[method] ?? []), content];
  return texts;
});
