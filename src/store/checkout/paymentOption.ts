import { createSelector } from '@reduxjs/toolkit';
import type { PaymentOption } from '@/model/checkout/checkoutRequest';
import { CardPayTypes, getPaymentType, isLinkableMethod, LinkedAppTypes, type PaymentMethodTypes } from '@/model/payment/method';
import type { RootState } from '@/store';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectStoredCardLimit } from '@/store/app/configs';
import { selectPaymentMethodType } from '@/store/payment/methods';
import {
  selectDCCardSaveChecked,
  selectICCardSaveChecked,
  selectLinkedApp,
  selectUserCards,
  selectZaloNapasSaveChecked,
} from '@/store/payment/payment';

const isInternational = (type: PaymentMethodTypes) => type === 'IC' || type === 'ONEPAY_CC';

/** A new card is saved with its payment where the customer wants it and there is room for one more. */
const selectSavedKinds = createSelector(
  [selectICCardSaveChecked, selectDCCardSaveChecked, selectZaloNapasSaveChecked, selectUserCards, selectStoredCardLimit],
  (savesInternational, savesDomestic, savesNapas, cards, limit) => {
    const hasRoom = cards.length < limit;
    return {
      ONEPAY_CC: hasRoom && savesInternational,
      ZALOPAY_NAPAS: hasRoom && savesNapas,
      CARD: hasRoom && (savesInternational || savesDomestic || savesNapas),
    };
  },
);

/** What the service is told of the way in which the customer wants to pay. */
export const selectPaymentOption = createSelector(
  [selectPaymentMethodType, selectPaymentCard, selectSavedKinds, (state: RootState) => selectLinkedApp(state, selectPaymentMethodType(state))?.id],
  (type, card, savedKinds, linkedAppId): PaymentOption => {
    if (isLinkableMethod(type)) return { method: type, payOption: LinkedAppTypes.VTP, linkedAppId };

    const method =
      type === 'ONEPAY_CC' || card?.gateway === 'ONEPAY' ? 'ONEPAY_CC' : card?.gateway === 'ZALOPAY' ? 'ZALOPAY_NAPAS' : getPaymentType(type);
    if (method !== 'CARD' && method !== 'ONEPAY_CC' && method !== 'ZALOPAY_NAPAS') return { method: method ?? 'POSTPAID' };

    const payType = type === 'SAVED' && card ? card.payType : type;
    const kind = { method, ...(method === 'CARD' && { transaction: { payType } }) };
    if (type === 'SAVED') return { ...kind, payOption: isInternational(payType) ? CardPayTypes.PAY_IC : CardPayTypes.PAY_DC, cardId: card?.id };
    return savedKinds[method] ? { ...kind, payOption: isInternational(type) ? CardPayTypes.CREATE_IC : CardPayTypes.CREATE_DC } : kind;
  },
);
