import { reviewFormWatcher } from '@/effects/review/reviewFormWatcher';
import { reviewWatcher } from '@/effects/review/reviewWatcher';
import type { SlicesOf } from '@/store';
import * as reviewFormState from '@/store/review/reviewFormState';
import { reviewScreenReducer } from '@/store/review/reviewScreen';

export const reducers = {
  reviewScreen: reviewScreenReducer,
  reviewFormState: reviewFormState.reviewFormStateReducer,
};

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const stored = { reviewFormState };

export const watchers = [reviewWatcher, reviewFormWatcher];
