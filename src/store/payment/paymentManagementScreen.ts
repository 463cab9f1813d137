import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { endsOf } from '@/store/asyncAction';
import { createReducer, set } from '@/store/createReducer';
import { deleteLinkedApp, deleteUserCard, getSavedPayments } from '@/store/payment/actions';
import { selectIsWalletUnknown } from '@/store/payment/methods';

type PaymentManagementScreenState = {
  readonly isLoading: boolean;
  /** Why the saved payments couldn't be loaded. */
  readonly error: Failure | null;
};

const initialState: PaymentManagementScreenState = { isLoading: true, error: null };

export const paymentManagementScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getSavedPayments.request, (state) => {
      state.error = null;
    })
    .addCase(getSavedPayments.failure, set('error'))
    .addCases([getSavedPayments.request, deleteUserCard.request, deleteLinkedApp.request], (state) => {
      state.isLoading = true;
    })
    .addCases(endsOf([getSavedPayments, deleteUserCard, deleteLinkedApp]), (state) => {
      state.isLoading = false;
    });
});

export const selectPaymentScreenIsLoading = (state: RootState) => state.paymentManagementScreen.isLoading;
/** It couldn't be checked whether the chosen wallet is still linked, so it can't pay for an order yet. */
export const selectHasWalletFailed = (state: RootState) => selectIsWalletUnknown(state) && selectPaymentScreenError(state) !== null;
export const selectPaymentScreenError = (state: RootState) => state.paymentManagementScreen.error;
