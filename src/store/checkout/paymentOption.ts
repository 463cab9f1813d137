import { createSelector } from '@reduxjs/toolkit';
import type { PaymentOption } from '@/model/checkout/checkoutRequest';
import { CardPayTypes, getCardMethod, getPaymentType, isLinkableMethod, LinkedAppTypes, type PaymentMethodTypes } from '@/model/payment/method';
import type { RootState } from '@/store';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectPaymentMethodType, selectSavesNewCard } from '@/store/payment/methods';
import { selectLinkedApp } from '@/store/payment/payment';

const isInternational = (type: PaymentMethodTypes) => type === 'IC' || type === 'ONEPAY_CC';

/** The chosen payment in the form that the service takes. */
export const selectPaymentOption = createSelector(
  [selectPaymentMethodType, selectPaymentCard, selectSavesNewCard, (state: RootState) => selectLinkedApp(state, selectPaymentMethodType(state))?.id],
  (type, card, savesNewCard, linkedAppId): PaymentOption => {
    if (isLinkableMethod(type)) return { method: type, payOption: LinkedAppTypes.VTP, linkedAppId };

    const method = type === 'SAVED' && card ? getCardMethod(card) : getPaymentType(type);
    if (method !== 'CARD' && method !== 'ONEPAY_CC' && method !== 'ZALOPAY_NAPAS') return { method: method ?? 'POSTPAID' };

    const payType = type === 'SAVED' && card ? card.payType : type;
    const kind = { method, ...(method === 'CARD' && { transaction: { payType } }) };
    if (type === 'SAVED') return { ...kind, payOption: isInternational(payType) ? CardPayTypes.PAY_IC : CardPayTypes.PAY_DC, cardId: card?.id };
    return savesNewCard ? { ...kind, payOption: isInternational(type) ? CardPayTypes.CREATE_IC : CardPayTypes.CREATE_DC } : kind;
  },
);
