import { translate } from '@/i18n/translate';

export const CommonError = {
  BLOCKED_USER_ERROR: 'BLOCKED_USER_ERROR',
  REQUEST_TIMEOUT: '[API_ERROR] REQUEST_TIMEOUT',
  NETWORK_FAILED: '[API_ERROR] NETWORK_FAILED',
  /** The service reports success without the record that was asked for, or a gateway has answered in its place. */
  UNREADABLE_ANSWER: '[API_ERROR] UNREADABLE_ANSWER',
  /** The customer has signed out during the request: loading ends, and no message is shown. */
  SESSION_ENDED: '[API_ERROR] SESSION_ENDED',
  /** The customer has cancelled, or has been told already: loading ends, and no message is shown. */
  CANCELLED: '[API_ERROR] CANCELLED',
} as const;

export const AuthError = {
  TOKEN_EXPIRED: '[ERROR_AUTH] TOKEN_EXPIRED',
  TOKEN_INVALID: '[ERROR_AUTH] TOKEN_INVALID',
  REFRESH_TOKEN_EXPIRED: '[ERROR_AUTH] REFRESH_TOKEN_EXPIRED',
} as const;

/** The service's reason to refuse an order, from the first error of its answer. */
export const ErrorCode = { NOT_AVAILABLE: 'NOT_AVAILABLE' } as const;

/** The JSON that the service sends with an error status. */
export type ApiErrorBody = {
  /** The HTTP status it came with. */
  readonly status?: number;
  readonly message?: string;
  readonly code?: string | number;
  readonly errors?: readonly { readonly code?: string | number; readonly message?: string; readonly parameter?: string }[];
};

/** What a failure action carries: one of the constants above, a text for the customer, or the service's own body. */
export type Failure = string | ApiErrorBody;

/** A refusal by the app itself, for a reason that customers needn't read. */
export const refusal = (code: string): ApiErrorBody => ({ status: 400, code });

export function toFailure(error: unknown): Failure {
  if (typeof error === 'string') return error;
  if (error instanceof Error) return { message: error.message };
  return (error ?? {}) as ApiErrorBody;
}

/** The code by which a refusal is known. */
export const getRefusalCode = (failure: Failure) => (typeof failure === 'string' ? failure : (failure.errors?.[0]?.code ?? failure.code));

/** The service's own words for the customer, if it sent any. */
export function getErrorMessage(failure: Failure): string | undefined {
  if (typeof failure === 'string') return undefined;
  return failure.message || failure.errors?.[0]?.message || undefined;
}

/** The first error of these refusals says why; the message beside the errors is only "Bad Request". */
const explainedInside: readonly unknown[] = ['NOT_AVAILABLE', 'RIDER_TIP_DISABLE', 'GROUP_CART_OUTDATED', 'ADD_CARD_DISABLE'];
const getInnerMessage = (failure: ApiErrorBody) => (explainedInside.includes(getRefusalCode(failure)) ? failure.errors?.[0]?.message : undefined);

/** Whether the service was too slow, for the answer itself or for the access token that it needs. */
export const isSlow = (failure?: Failure | null) => failure === CommonError.REQUEST_TIMEOUT || failure === AuthError.TOKEN_EXPIRED;

/** The reason for a failure as a text for the customer: our own for connection errors, the service's for others. */
export function getFailureText(failure: Failure | null): string | undefined {
  if (failure === null || failure === CommonError.CANCELLED || failure === CommonError.SESSION_ENDED) return undefined;
  if (failure === CommonError.NETWORK_FAILED) return translate('internet_disconnected');
  if (isSlow(failure)) return translate('slow_internet');
  if (typeof failure === 'string' && !failure.startsWith('[')) return failure;
  const hasAnswered = typeof failure === 'object' && failure.status !== undefined;
  return (hasAnswered && (getInnerMessage(failure) || getErrorMessage(failure))) || translate('common.error_title');
}

/** The service has refused the request, so repeating it is useless. */
export const isRefusal = (failure: Failure) => typeof failure === 'object' && failure.status !== undefined && failure.status < 500;

/** The service doesn't have the record, so trying again can't help. */
export const isGone = (failure: Failure | null | undefined) =>
  typeof failure === 'object' && failure !== null && (failure.status === 404 || String(failure.code) === '404');

/** For a link that names nothing, or nothing that exists. */
export const noSuchRecord: ApiErrorBody = { status: 404 };

const couponErrors: readonly unknown[] = ['VOUCHERIFY_ERROR', 'INVALID_COUPON'];

/** An order or parcel was refused because of its coupon. */
export const isCouponRefused = (failure: Failure) =>
  typeof failure === 'object' && failure.errors?.some(({ code }) => couponErrors.includes(code)) === true;

const lostAnswers: readonly string[] = [CommonError.REQUEST_TIMEOUT, CommonError.NETWORK_FAILED, CommonError.UNREADABLE_ANSWER];

/**
 * Whether the request may have been carried out although no success was reported. Only a refusal rules that out:
 * after a time-out, a lost connection, a server error (500 and above) or an unreadable answer, the order may exist.
 */
export const isUnanswered = (failure: Failure | null | undefined) =>
  typeof failure === 'string' ? lostAnswers.includes(failure) : failure != null && !isRefusal(failure);

/** A temporary failure, such as a lost connection, a slow service or an old token: trying again may help. */
export const isPassing = (failure: Failure) =>
  typeof failure === 'string' ? failure.startsWith('[') : !isRefusal(failure) || failure.status === 401;

/** Whether the error is the service's own answer, not a failure of the network or the app. */
export const isInternalError = (error: unknown): error is ApiErrorBody => Boolean((error as ApiErrorBody | null)?.errors);
