import type { SharingChoices } from '@/model/account/user';
import type { RootState } from '@/store';
import { sessionEnds, updateInformationSharingSettings } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { chooseSharing } from '@/store/profile/actions';

/** Switches that the customer has changed and that aren't saved yet. */
type SharingState = { readonly choices: SharingChoices };

const initialState: SharingState = { choices: {} };

export const sharingReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(chooseSharing, (state, { payload }) => {
      state.choices = { ...state.choices, ...payload };
    })
    .addCases([updateInformationSharingSettings.success, updateInformationSharingSettings.failure], (state, { meta }) => {
      // If more switches were changed during the request, the next one sends all of them again.
      if (meta.question === state.choices) state.choices = initialState.choices;
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectSharingChoices = (state: RootState) => state.sharing.choices;
