import { profileWatcher } from '@/effects/profile/profileWatcher';
import type { SlicesOf } from '@/store';
import { editProfileScreenReducer } from '@/store/profile/editProfileScreen';
import { myPageScreenReducer } from '@/store/profile/myPageScreen';
import { sharingReducer } from '@/store/profile/sharing';

/** The customer's own page and profile. */
export const reducers = {
  myPageScreen: myPageScreenReducer,
  editProfileScreen: editProfileScreenReducer,
  sharing: sharingReducer,
};

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const watchers = [profileWatcher];
