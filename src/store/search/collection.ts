import type { Failure } from '@/model/errors';
import type { CollectionEntry } from '@/model/search/collection';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { type CollectionQuestion, getCollection, resetCollection } from '@/store/search/actions';

/** The merchant lists that one picture or link leads to. */
type CollectionState = {
  readonly question: CollectionQuestion | null;
  readonly isLoading: boolean;
  readonly error: Failure | null;
  readonly name: string;
  readonly entries: readonly CollectionEntry[];
};

const initialState: CollectionState = { question: null, isLoading: true, error: null, name: '', entries: [] };

export const collectionReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getCollection.request, (state, { payload }) => {
      Object.assign(state, { question: payload, isLoading: true, error: null });
    })
    .addCase(getCollection.success, (state, { payload: { docs, info }, meta }) => {
      if (meta.question === state.question) Object.assign(state, { isLoading: false, entries: docs, name: info.name });
    })
    .addCase(getCollection.failure, (state, { payload, meta }) => {
      if (meta.question === state.question) Object.assign(state, { isLoading: false, error: payload });
    })
    .addCase(resetCollection, () => initialState);
});

export const selectCollection = (state: RootState) => state.collection;
