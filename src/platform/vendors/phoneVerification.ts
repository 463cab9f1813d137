import { askVendor } from './askVendor';

type Refusal = { readonly error: string };
type SentCode = {
  readonly verificationId: string;
  readonly state: 'sent' | 'verified';
  /** Set when the phone has read the code from the message by itself. */
  readonly code?: string;
};
type PhoneUser = { readonly uid: string; readonly phoneNumber: string | null };

/** Firebase sends a one-time code. Both operations fail with one of its error codes, such as "auth/too-many-requests". */
export const sendVerificationCode = (phone: string) => ask<SentCode>('phone-verification/send', { phone });

/** Returns the verified holder of the phone number. */
export const confirmVerificationCode = (verificationId: string, code: string) =>
  ask<PhoneUser>('phone-verification/confirm', { verificationId, code });

async function ask<Answer extends object>(question: string, body: object) {
  const answer = await askVendor<Answer | Refusal>(question, body);
  if ('error' in answer) throw answer.error;
  return answer;
}
