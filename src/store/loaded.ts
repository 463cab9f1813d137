import { sessionEnds } from '@/store/account/actions';
import { addLoading, type Loading } from '@/store/addLoading';
import type { AsyncAction } from '@/store/asyncAction';
import { type Builder, createReducer, set } from '@/store/createReducer';
import { dropLoaded, isShownOn, withoutIds } from '@/store/dropLoaded';

/** The last answer; null before the first. It stays while the same question is asked again, and if that fails. */
export type Loaded<Data> = Loading & { readonly asked?: unknown; readonly data: Data | null };

export const notLoaded = { data: null, isLoading: false, error: null };

/** Questions are plain data: two with the same content are the same question. */
const isSame = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);

/** A slice for one answer about the signed-in customer. `define` adds further cases. */
export const createLoadedReducer = <Question, Answer>(action: AsyncAction<Question, Answer>, define?: (builder: Builder<Loaded<Answer>>) => void) =>
  createReducer<Loaded<Answer>>(notLoaded, (builder) => {
    addLoading(builder, action)
      .addCase(action.request, (state, { payload }) => {
        if (!isSame(state.asked, payload)) Object.assign(state, { asked: payload, data: null });
      })
      .addCase(action.success, set('data'))
      .addCase(dropLoaded, (state, { payload }) => (isShownOn(payload, state.asked) ? notLoaded : state))
      .addCases(sessionEnds, () => notLoaded);
    define?.(builder);
  });

type LoadedRecords<Data> = Readonly<Record<string, Loaded<Data> | undefined>>;

/** A slice for several answers, each under the key of its question. Their watcher is a `latestPer` with the same key. `define` adds further cases. */
export const createLoadedRecordsReducer = <Question, Answer>(
  action: AsyncAction<Question, Answer>,
  getKey: (question: Question) => string,
  define?: (builder: Builder<LoadedRecords<Answer>>) => void,
) =>
  createReducer<LoadedRecords<Answer>>({}, (builder) => {
    const change = (records: LoadedRecords<Answer>, question: Question, changes: Partial<Loaded<Answer>>) => ({
      ...records,
      [getKey(question)]: { ...(records[getKey(question)] ?? notLoaded), ...changes },
    });
    builder
      .addCase(action.request, (records, { payload }) => change(records, payload, { isLoading: true, error: null }))
      .addCase(action.success, (records, { payload, meta }) => change(records, meta.question, { isLoading: false, data: payload }))
      .addCase(action.failure, (records, { payload, meta }) => change(records, meta.question, { isLoading: false, error: payload }))
      .addCase(dropLoaded, (records, { payload }) => withoutIds(records, payload.ids))
      .addCases(sessionEnds, () => ({}));
    define?.(builder);
  });
