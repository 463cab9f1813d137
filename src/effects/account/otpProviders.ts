import { type PlainTextKey, translate } from '@/i18n/translate';
import type { OtpProvider } from '@/model/account/verification';
import { CommonError } from '@/model/errors';
import { confirmVerificationCode, sendVerificationCode } from '@/platform/vendors/phoneVerification';
import { accountService } from '@/services/AccountService';
import { isAndroid } from '@/utils/system';

/** For providers that don't say how long a verification stays valid. */
const DEFAULT_OTP_VERIFICATION_TTL_SECONDS = 600;

type SentCode = {
  readonly verificationId: string;
  readonly state?: string;
  /** Set when the phone has read the code from the message by itself. */
  readonly code?: string;
};
type Verification = { readonly verificationToken: string; readonly ttl: number };
type Provider = {
  readonly send: (phone: string) => Promise<SentCode>;
  readonly verify: (verificationId: string, code: string) => Promise<Verification>;
};

const providers: Readonly<Record<OtpProvider, Provider>> = {
  local: {
    async send(phone) {
      const { token } = await accountService.requestOtp(phone);
      return { verificationId: token };
    },
    async verify(verificationId, code) {
      const { token, ttl } = await accountService.verifyOtp(verificationId, code);
      return { verificationToken: token, ttl: ttl || DEFAULT_OTP_VERIFICATION_TTL_SECONDS };
    },
  },
  firebase: {
    send: (phone) => sendVerificationCode(phone).catch(explain),
    async verify(verificationId, code) {
      const { uid, phoneNumber } = await confirmVerificationCode(verificationId, code).catch(explain);
      if (!phoneNumber) return explain(undefined);
      return { verificationToken: uid, ttl: DEFAULT_OTP_VERIFICATION_TTL_SECONDS };
    },
  },
};

export const getOtpProvider = (name: OtpProvider) => providers[name];

const reasons: Readonly<Record<string, PlainTextKey>> = {
  'auth/invalid-phone-number': 'verify_error.invalid_phone_number',
  'auth/invalid-verification-code': 'verify_error.invalid_verification_code',
  'auth/invalid-credential': 'verify_error.timeout',
  'auth/too-many-requests': 'verify_error.many_requests',
};

/** Firebase refuses with error codes: this turns them into sentences. */
function explain(error: unknown): never {
  if (error === CommonError.NETWORK_FAILED) throw error;
  const isUnknown = isAndroid && error === 'auth/unknown';
  throw isUnknown ? `${translate('verify_error.many_requests')} CODE: ${error}` : translate(reasons[String(error)] ?? 'verify_error.common');
}
