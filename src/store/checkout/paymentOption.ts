import { createSelector } from '@reduxjs/toolkit';
import type { PaymentOption } from '@/model/checkout/checkoutRequest';
import {
  CardPayTypes,
  getCardMethod,
  getPaymentType,
  isLinkableMethod,
  LinkedAppTypes,
  type PaymentMethodTypes,
  type SavedCard,
} from '@/model/payment/method';
import type { RootState } from '@/store';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectPaymentMethodType, selectSavesNewCard } from '@/store/payment/methods';
import { selectLinkedApp } from '@/store/payment/payment';

const isInternational = (type: PaymentMethodTypes) => type === 'IC' || type === 'ONEPAY_CC';

type Choice = {
  readonly selectMethod: (state: RootState) => PaymentMethodTypes;
  readonly selectCard: (state: RootState) => SavedCard | null;
};

/** The chosen payment in the form that the service takes. */
export const createPaymentOptionSelector = ({ selectMethod, selectCard }: Choice) =>
  createSelector(
    [
      selectMethod,
      selectCard,
      (state: RootState) => selectSavesNewCard(state, selectMethod(state)),
      (state: RootState) => selectLinkedApp(state, selectMethod(state))?.id,
    ],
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

/** How the next order is paid. */
export const selectPaymentOption = createPaymentOptionSelector({ selectMethod: selectPaymentMethodType, selectCard: selectPaymentCard });
