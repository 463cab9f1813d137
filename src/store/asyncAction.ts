import { type Action, createAction, type PayloadAction } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { Creator } from '@/store/createReducer';

/**
 * A question to the service or the phone, and its two possible answers.
 * An answer carries its question in `meta`, so that a reducer can ignore an outdated one.
 * `types` replaces the default action types.
 */
export function asyncAction<Question = void, Answer = void>(
  type: string,
  types: { readonly request?: string; readonly success?: string; readonly failure?: string } = {},
) {
  const { request = type, success = `${type}_SUCCESS`, failure = `${type}_FAILURE` } = types;
  return {
    type: request,
    request: createAction<Question>(request),
    success: createAction(success, (payload: Answer, question: Question) => ({ payload, meta: { question } })),
    failure: createAction(failure, (payload: Failure, question: Question) => ({ payload, meta: { question } })),
  };
}

/**
 * Marks a request as the customer's press, where the app also sends it by itself: `dispatch(pressed(getOrder.request({ orderId })))`.
 * Only a press that fails shows an alert.
 */
export const pressed = <Request extends Action>(request: Request) => ({ ...request, meta: { isPressed: true } });

export type AnyQuestion = { readonly request: Creator; readonly success: Creator; readonly failure: Creator<PayloadAction<Failure>> };

/** All actions that start one of several requests, and all that end one. */
export const requestsOf = <Question extends AnyQuestion>(questions: readonly Question[]) =>
  questions.map(({ request }): Question['request'] => request);
export const endsOf = <Question extends AnyQuestion>(questions: readonly Question[]) =>
  questions.flatMap(({ success, failure }): (Question['success'] | Question['failure'])[] => [success, failure]);

export type AsyncAction<Question, Answer> = ReturnType<typeof asyncAction<Question, Answer>>;
