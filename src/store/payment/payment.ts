import { createSelector } from '@reduxjs/toolkit';
import type { ExpressBooking } from '@/model/express/booking';
import type { Order } from '@/model/order/order';
import type { PaymentMethodTypes, SaveChoices, SavedPayments } from '@/model/payment/method';
import type { AddCardPage, PaymentPromotion, ViettelPayLinkParams } from '@/model/payment/params';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { endsOf, requestsOf } from '@/store/asyncAction';
import { order } from '@/store/checkout/actions';
import { createReducer, set } from '@/store/createReducer';
import { createBooking } from '@/store/express/actions';
import {
  addDCCardLink,
  addICCardLink,
  cancelPaymentProcessing,
  deleteLinkedApp,
  deleteUserCard,
  getLinkAccountViettelPay,
  getPaymentPromotions,
  getSavedPayments,
  refreshPaymentConfigs,
  setPaymentInProgress,
  updateDCCardSaveChecked,
  updateICCardSaveChecked,
  updateZalopayNapasSaveChecked,
} from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';
import { pick } from '@/utils/pick';

type PaymentState = SaveChoices & {
  /** The saved payments, a wallet's link or the configuration are loading. */
  readonly isLoading: boolean;
  /** Null until they have loaded once. */
  readonly savedPayments: SavedPayments | null;
  readonly isCancelPaymentProcessing: boolean;
  readonly paymentPromotions: readonly PaymentPromotion[];
  readonly linkAccountInfo: ViettelPayLinkParams | null;
  readonly addCardPage: AddCardPage | null;
  /** The order and the parcel booking whose payment is under way. Only these open a wallet or a payment page. */
  readonly inProgress: Order | null;
  readonly inProgressExpress: ExpressBooking | null;
};

const initialState: PaymentState = {
  isLoading: false,
  icCardSaveChecked: true,
  dcCardSaveChecked: true,
  zaloNapasSaveChecked: true,
  savedPayments: null,
  isCancelPaymentProcessing: false,
  paymentPromotions: [],
  linkAccountInfo: null,
  addCardPage: null,
  inProgress: null,
  inProgressExpress: null,
};

const awaitedRequests = [getSavedPayments, getLinkAccountViettelPay, addICCardLink, refreshPaymentConfigs] as const;

export const paymentReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setPaymentInProgress, set('inProgress'))
    .addCase(expressPayment.setPaymentInProgress, set('inProgressExpress'))
    .addCase(updateICCardSaveChecked, set('icCardSaveChecked'))
    .addCase(updateDCCardSaveChecked, set('dcCardSaveChecked'))
    .addCase(updateZalopayNapasSaveChecked, set('zaloNapasSaveChecked'))
    .addCase(getSavedPayments.success, set('savedPayments'))
    .addCase(getPaymentPromotions.success, set('paymentPromotions'))
    .addCase(getPaymentPromotions.failure, (state) => {
      state.paymentPromotions = [];
    })
    .addCase(getLinkAccountViettelPay.request, (state) => {
      state.linkAccountInfo = null;
    })
    .addCase(getLinkAccountViettelPay.success, set('linkAccountInfo'))
    .addCase(addICCardLink.success, set('addCardPage'))
    .addCase(addDCCardLink.success, set('addCardPage'))
    .addCase(cancelPaymentProcessing.request, (state) => {
      state.isCancelPaymentProcessing = true;
    })
    .addCases([cancelPaymentProcessing.success, cancelPaymentProcessing.failure], (state) => {
      state.isCancelPaymentProcessing = false;
    })
    .addCases([deleteUserCard.success, deleteLinkedApp.success], (state, { payload }) => {
      state.savedPayments = { cards: [], linkedApps: [], ...state.savedPayments, ...payload };
    })
    .addCases(requestsOf(awaitedRequests), (state) => {
      state.isLoading = true;
    })
    .addCases(endsOf([...awaitedRequests, deleteUserCard, deleteLinkedApp]), (state) => {
      state.isLoading = false;
    })
    .addCases([order.success, order.failure], (state) => {
      state.inProgress = null;
    })
    .addCases([createBooking.success, createBooking.failure], (state) => {
      state.inProgressExpress = null;
    })
    .addCases(sessionEnds, (state) => {
      state.savedPayments = null;
      state.linkAccountInfo = null;
      state.addCardPage = null;
      state.inProgress = null;
      state.inProgressExpress = null;
    });
});

/** Whether new cards are saved: all that survives a restart. */
export const toPersist = (state: PaymentState): SaveChoices => pick(state, ['icCardSaveChecked', 'dcCardSaveChecked', 'zaloNapasSaveChecked']);

export const fromPersist = (stored: Partial<SaveChoices>): PaymentState => ({ ...initialState, ...stored });

const noCards: SavedPayments['cards'] = [];
const noApps: SavedPayments['linkedApps'] = [];

export const selectInProgress = (state: RootState) => state.payment.inProgress;
export const selectInProgressExpress = (state: RootState) => state.payment.inProgressExpress;
/** An order and a parcel can be paid at the same time. */
export const selectAllInProgress = ({ payment: { inProgress, inProgressExpress } }: RootState) =>
  [inProgress, inProgressExpress].filter((paid) => paid !== null);
export const selectAreSavedPaymentsKnown = (state: RootState) => state.payment.savedPayments !== null;
export const selectUserCards = (state: RootState) => state.payment.savedPayments?.cards ?? noCards;
export const selectLinkedApps = (state: RootState) => state.payment.savedPayments?.linkedApps ?? noApps;
export const selectLinkedApp = (state: RootState, name: PaymentMethodTypes) => selectLinkedApps(state).find((linked) => linked.name === name);
export const selectSaveChoices = createSelector([(state: RootState) => state.payment], toPersist);
export const selectPaymentPromotions = (state: RootState) => state.payment.paymentPromotions;
export const selectIsCancelPaymentProcessing = (state: RootState) => state.payment.isCancelPaymentProcessing;
export const selectLinkAccountInfo = (state: RootState) => state.payment.linkAccountInfo;
export const selectAddCardPage = (state: RootState) => state.payment.addCardPage;
export const selectIsPaymentLoading = (state: RootState) => state.payment.isLoading;
