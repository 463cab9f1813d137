import { sessionEnds } from '@/store/account/actions';
import { addLoading, type Loading } from '@/store/addLoading';
import type { AsyncAction } from '@/store/asyncAction';
import { type Builder, createReducer } from '@/store/createReducer';

/** What the service has answered last; null before the first time. It stays while it is asked for anew, and when that fails. */
export type Loaded<Data> = Loading & { readonly data: Data | null };

export const notLoaded = { data: null, isLoading: false, error: null };

/** One answer about the signed-in customer. `define` adds what else changes it. */
export const createLoadedReducer = <Question, Answer>(action: AsyncAction<Question, Answer>, define?: (builder: Builder<Loaded<Answer>>) => void) =>
  createReducer<Loaded<Answer>>(notLoaded, (builder) => {
    addLoading(builder, action)
      .addCase(action.success, (state, { payload }) => {
        state.data = payload;
      })
      .addCases(sessionEnds, () => notLoaded);
    define?.(builder);
  });
