import type { Action } from 'redux';

export type PayloadAction<Payload = void> = { readonly type: string; readonly payload: Payload };

type Guard<Taken> = (action: Action) => action is Taken & Action;
type Creator<Values extends unknown[], Taken> = ((...values: Values) => Taken) & { readonly type: string; readonly match: Guard<Taken> };

/** A plain action: `const setHiddenOnBoarding = createAction<boolean>('[APP] SET_HIDDEN_ON_BOARDING')`. */
export function createAction<Payload = void>(
  type: string,
): Creator<undefined extends Payload ? [payload?: Payload] : [payload: Payload], PayloadAction<Payload extends void ? undefined : Payload>>;
/** One with more than a payload, or whose payload is put together here. */
export function createAction<Values extends unknown[], Fields extends { readonly payload: unknown }>(
  type: string,
  prepare: (...values: Values) => Fields,
): Creator<Values, Fields & { readonly type: string }>;
export function createAction(type: string, prepare: (...values: unknown[]) => object = (payload) => ({ payload })) {
  const create = (...values: unknown[]) => ({ type, ...prepare(...values) });
  // By `toString` a watcher knows that `take(create)` means the type.
  return Object.assign(create, { type, match: (action: Action) => action.type === type, toString: () => type });
}

type Matcher = Guard<Action> | { readonly match: Guard<Action> };
type Matched<One> = One extends { readonly match: Guard<infer Taken> } ? Taken : One extends Guard<infer Taken> ? Taken : never;

/** Whether an action is one of these; each is an action's creator, or a question like this one. */
export function isAnyOf<Matchers extends Matcher[]>(...matchers: Matchers) {
  return (action: Action): action is Matched<Matchers[number]> & Action =>
    matchers.some((matcher) => ('match' in matcher ? matcher.match(action) : matcher(action)));
}
