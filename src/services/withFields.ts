import { CommonError } from '@/model/errors';

/** A record that is useless without these fields: `this.post<AuthSession>(path).then(withFields('user', 'token'))`. Any other answer is a failure. */
export const withFields =
  <Field extends string>(...fields: readonly Field[]) =>
  <Answer extends { readonly [Name in Field]?: unknown }>(answer: Answer | null): Answer => {
    if (!answer || fields.some((field) => answer[field] === undefined)) throw CommonError.UNREADABLE_ANSWER;
    return answer;
  };
