import { type Action, createAction, type PayloadAction } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { Creator } from '@/store/createReducer';

/**
 * A question to the service or the phone, and its two possible answers.
 * An answer carries its question in `meta`, so that whoever stores it can tell whether it is still wanted.
 * `types` are those that have a name of their own.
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
 * Marks what a customer has pressed where the app asks for the same by itself too: `dispatch(pressed(getOrder.request({ orderId })))`.
 * When nothing comes of it, that is said.
 */
export const pressed = <Request extends Action>(request: Request) => ({ ...request, meta: { isPressed: true } });

export type AnyQuestion = { readonly request: Creator; readonly success: Creator; readonly failure: Creator<PayloadAction<Failure>> };

/** What begins any of several questions, and what ends them. */
export const requestsOf = <Question extends AnyQuestion>(questions: readonly Question[]) =>
  questions.map(({ request }): Question['request'] => request);
export const endsOf = <Question extends AnyQuestion>(questions: readonly Question[]) =>
  questions.flatMap(({ success, failure }): (Question['success'] | Question['failure'])[] => [success, failure]);

export type AsyncAction<Question, Answer> = ReturnType<typeof asyncAction<Question, Answer>>;
