import { createAction } from '@reduxjs/toolkit';
import type { SharingChoices } from '@/model/account/user';

/** Turns a switch; `updateInformationSharingSettings` saves what was chosen. */
export const chooseSharing = createAction<SharingChoices>('[PROFILE] CHOOSE_SHARING');
