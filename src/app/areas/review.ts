import { reviewFormWatcher } from '@/effects/reviewFormWatcher';
import { reviewWatcher } from '@/effects/reviewWatcher';
import type { SlicesOf } from '@/store';
import { reviewFormStateReducer } from '@/store/review/reviewFormState';
import { reviewScreenReducer } from '@/store/review/reviewScreen';

export const reducers = {
  reviewScreen: reviewScreenReducer,
  reviewFormState: reviewFormStateReducer,
};

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const watchers = [reviewWatcher, reviewFormWatcher];
