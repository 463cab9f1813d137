import { isAnyOf } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { deleteLinkedApp, deleteUserCard, getSavedPayments } from '@/store/payment/actions';

type PaymentManagementScreenState = {
  readonly isLoading: boolean;
  /** Why it isn't known what the customer has saved. */
  readonly error: Failure | null;
};

const questions = [getSavedPayments, deleteUserCard, deleteLinkedApp] as const;
const isStart = isAnyOf(...questions.map(({ request }) => request.match));
const isEnd = isAnyOf(...questions.flatMap(({ success, failure }) => [success.match, failure.match]));

const initialState: PaymentManagementScreenState = { isLoading: true, error: null };

export const paymentManagementScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getSavedPayments.request, (state) => {
      state.error = null;
    })
    .addCase(getSavedPayments.failure, (state, { payload }) => {
      state.error = payload;
    })
    .addMatcher(isStart, (state) => {
      state.isLoading = true;
    })
    .addMatcher(isEnd, (state) => {
      state.isLoading = false;
    });
});

export const selectPaymentScreenIsLoading = (state: RootState) => state.paymentManagementScreen.isLoading;
export const selectPaymentScreenError = (state: RootState) => state.paymentManagementScreen.error;
