import type { SectionAddress } from '@/model/address/address';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import {
  addUserAddress,
  deleteUserAddress,
  resetEditAddressScreen,
  setEditAddressScreen,
  updateEditAddressScreen,
  updateUserAddress,
} from '@/store/address/actions';
import { createReducer } from '@/store/createReducer';

type EditAddressScreenState = {
  /** The saved address being added or changed. */
  readonly address: SectionAddress;
  /** The last request to save or delete an address. Answers to others belong to a form that is closed. */
  readonly question: SectionAddress | string | null;
  /** The address is saved: the form closes. */
  readonly isUpdated: boolean;
};

const initialState: EditAddressScreenState = { address: {}, question: null, isUpdated: false };

export const editAddressScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setEditAddressScreen, (_, { payload }) => ({ ...initialState, address: payload }))
    .addCase(resetEditAddressScreen, () => initialState)
    .addCase(updateEditAddressScreen, (state, { payload }) => {
      state.address = { ...state.address, ...payload };
    })
    .addCases([addUserAddress.request, updateUserAddress.request, deleteUserAddress.request], (state, { payload }) => {
      state.question = payload;
      state.isUpdated = false;
    })
    .addCases([addUserAddress.success, updateUserAddress.success, deleteUserAddress.success], (state, { meta }) => {
      if (meta.question !== state.question) return;
      state.question = null;
      state.isUpdated = true;
    })
    .addCases([addUserAddress.failure, updateUserAddress.failure, deleteUserAddress.failure], (state, { meta }) => {
      if (meta.question === state.question) state.question = null;
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectEditAddressScreenAddress = (state: RootState) => state.editAddressScreen.address;
export const selectEditAddressScreenIsUpdating = (state: RootState) => state.editAddressScreen.question !== null;
export const selectEditAddressScreenIsUpdated = (state: RootState) => state.editAddressScreen.isUpdated;
