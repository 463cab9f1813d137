import { unreadable } from '@/services/unreadable';

/** A record that is useless without these fields: `this.post<AuthSession>(path).then(withFields('user', 'token'))`. Any other answer is a failure. */
export const withFields =
  <Field extends string>(...fields: readonly Field[]) =>
  <Answer extends { readonly [Name in Field]?: unknown }>(answer: Answer | null): Answer => {
    const missing = fields.filter((field) => answer?.[field] === undefined);
    if (!answer || missing.length > 0) throw unreadable(answer, missing.join(', '));
    return answer;
  };
