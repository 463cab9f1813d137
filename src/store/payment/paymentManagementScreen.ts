import { isAnyOf } from '@reduxjs/toolkit';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { deleteLinkedApp, deleteUserCard, getSavedPayments } from '@/store/payment/actions';

type PaymentManagementScreenState = { readonly isLoading: boolean };

const questions = [getSavedPayments, deleteUserCard, deleteLinkedApp] as const;
const isStart = isAnyOf(...questions.map(({ request }) => request.match));
const isEnd = isAnyOf(...questions.flatMap(({ success, failure }) => [success.match, failure.match]));

const initialState: PaymentManagementScreenState = { isLoading: true };

export const paymentManagementScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addMatcher(isStart, (state) => {
      state.isLoading = true;
    })
    .addMatcher(isEnd, (state) => {
      state.isLoading = false;
    });
});

export const selectPaymentScreenIsLoading = (state: RootState) => state.paymentManagementScreen.isLoading;
