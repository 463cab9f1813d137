import type { Failure } from '@/model/errors';

const messageFields = {
  name: 'nameError',
  email: 'emailError',
  password: 'passwordError',
  phone: 'phoneError',
  fbId: 'fbIdError',
} as const;

type Parameter = keyof typeof messageFields;

/** The service's message for each field of a form. Empty unless the error is about fields. */
type AuthErrors = { [Field in (typeof messageFields)[Parameter]]?: string };

const isField = (parameter: string): parameter is Parameter => parameter in messageFields;

export function extractAuthError(failure: Failure): AuthErrors {
  const errors: AuthErrors = {};
  if (typeof failure === 'string' || (failure.code !== 400 && failure.code !== 409)) return errors;
  for (const { parameter = '', message } of failure.errors ?? []) if (isField(parameter)) errors[messageFields[parameter]] = message;
  return errors;
}
