import { reviewFormWatcher } from '@/effects/reviewFormWatcher';
import { reviewWatcher } from '@/effects/reviewWatcher';
import { reviewFormStateReducer } from '@/store/review/reviewFormState';
import { reviewScreenReducer } from '@/store/review/reviewScreen';

/** What customers say of orders. */
export const reducers = {
  reviewScreen: reviewScreenReducer,
  reviewFormState: reviewFormStateReducer,
};

export const watchers = [reviewWatcher, reviewFormWatcher];
