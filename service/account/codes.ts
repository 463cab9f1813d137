import { randomInt, randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { OtpProvider } from '../../src/model/account/verification';
import { type Area, defineArea } from '../area';
import { inLanguage, translateFor } from '../language';
import { sendMessage } from '../outside/outbox';
import { refuse } from '../refuse';
import { type Attempts, countAttempt } from './attempts';

type Code = { readonly phone: string; readonly code: string; readonly endsAt: number; wrongTries: number };
type Proof = { readonly phone: string; readonly provider: OtpProvider; readonly endsAt: number };

type CodesState = {
  /** By the id that the app has for each code. A phone number has at most one. */
  readonly codes: Map<string, Code>;
  readonly proofs: Map<string, Proof>;
  readonly turns: Attempts;
  lifeInSeconds: number;
  isReadByPhone: boolean;
};

const MINUTE = 60_000;
/** How long a verified number stays verified. */
const PROOF_IN_SECONDS = 600;

/** One-time codes: the service's own, and those that Firebase would send. */
export const codes: Area<CodesState> = defineArea({
  name: 'codes',

  seed: () => ({ codes: new Map(), proofs: new Map(), turns: new Map(), lifeInSeconds: 300, isReadByPhone: false }),

  routes(api) {
    api.post<{ Body: { phone?: string } }>('/notifications/request-otp', (request) => {
      const sent = sendCode(request, request.body.phone);
      if ('fault' in sent) refuse(sent.fault === 'too many' ? 429 : 400, texts[sent.fault]);
      return { token: sent.id };
    });

    api.post<{ Body: { requestToken?: string; otpCode?: string } }>('/notifications/verify-otp', ({ body: { requestToken, otpCode } }) => {
      const checked = checkCode(requestToken, otpCode, 'local');
      if ('fault' in checked) refuse(403, texts[checked.fault]);
      return { token: checked.proof, ttl: PROOF_IN_SECONDS };
    });

    api.post<{ Body: { phone: string } }>('/vendors/phone-verification/send', (request) => {
      const sent = sendCode(request, request.body.phone);
      if ('fault' in sent) return { error: firebaseFaults[sent.fault] };
      if (!codes.state.isReadByPhone) return { verificationId: sent.id, state: 'sent' };
      return { verificationId: sent.id, state: 'verified', code: codes.state.codes.get(sent.id)?.code };
    });

    api.post<{ Body: { verificationId: string; code: string } }>('/vendors/phone-verification/confirm', ({ body }) => {
      const checked = checkCode(body.verificationId, body.code, 'firebase');
      return 'fault' in checked ? { error: firebaseFaults[checked.fault] } : { uid: checked.proof, phoneNumber: checked.phone };
    });
  },

  desk: {
    configuration: [
      { kind: 'number', field: 'lifeInSeconds', label: 'Seconds that a code from a message lasts', hint: 'Counts for new ones' },
      { kind: 'toggle', field: 'isReadByPhone', label: 'Phones read codes by themselves', hint: 'With "otp.provider" set to "firebase"' },
    ],
  },
});

const texts = {
  'no phone': inLanguage('Số điện thoại không đúng, bạn thử lại nhé', 'Phone number is not correct, please try again'),
  'too many': inLanguage(
    'Bạn đã yêu cầu mã xác thực quá nhiều lần. 10 phút nữa thử lại nhé.',
    'You’ve asked for too many codes. Please try again in 10 minutes.',
  ),
  'too late': inLanguage('Mã xác thực đã hết hạn. Bạn lấy mã mới nhé.', 'This code has run out. Please get a new one.'),
  wrong: inLanguage('Mã xác thực chưa đúng. Bạn kiểm tra lại nhé.', 'That isn’t the code. Please check the message again.'),
};
type Fault = keyof typeof texts;

const firebaseFaults: Readonly<Record<Fault, string>> = {
  'no phone': 'auth/invalid-phone-number',
  'too many': 'auth/too-many-requests',
  'too late': 'auth/invalid-credential',
  wrong: 'auth/invalid-verification-code',
};

export const isPhone = (phone = '') => /^\+(84\d{9}|82\d{10})$/.test(phone);

/** A new code replaces the old one. */
function sendCode(request: FastifyRequest, phone = ''): { readonly id: string } | { readonly fault: Fault } {
  const { state } = codes;
  if (!isPhone(phone)) return { fault: 'no phone' };
  if (!countAttempt(state.turns, phone, 5, 10 * MINUTE)) return { fault: 'too many' };
  for (const [id, other] of state.codes) if (other.phone === phone) state.codes.delete(id);
  const id = randomUUID();
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  state.codes.set(id, { phone, code, endsAt: Date.now() + state.lifeInSeconds * 1000, wrongTries: 0 });
  const text = inLanguage(
    `${code} là mã xác thực ZORBIN của bạn. Đừng chia sẻ mã này với ai.`,
    `${code} is your ZORBIN code. Don’t give it to anybody.`,
  );
  sendMessage({ to: phone, kind: 'sms', code, text: translateFor(request, text) as string });
  return { id };
}

/** A code works once, and too many wrong guesses end it. */
function checkCode(id = '', typed = '', provider: OtpProvider): { readonly proof: string; readonly phone: string } | { readonly fault: Fault } {
  const { state } = codes;
  const sent = state.codes.get(id);
  if (!sent || sent.endsAt <= Date.now() || sent.wrongTries >= 5) return { fault: 'too late' };
  if (sent.code !== typed) {
    sent.wrongTries += 1;
    return { fault: 'wrong' };
  }
  state.codes.delete(id);
  const proof = randomUUID();
  state.proofs.set(proof, { phone: sent.phone, provider, endsAt: Date.now() + PROOF_IN_SECONDS * 1000 });
  return { proof, phone: sent.phone };
}

type SentProof = { readonly phone: string; readonly uid?: string; readonly provider?: string };

/** Refuses a request without a valid proof of the phone number. Returns a function that uses up the proof, to call when all else is valid. */
export function requireProof({ phone, uid = '', provider }: SentProof) {
  const proof = codes.state.proofs.get(uid);
  const isValid = proof?.phone === phone && proof.provider === provider && proof.endsAt > Date.now();
  if (!isValid) refuse(403, inLanguage('Bạn xác thực lại số điện thoại nhé.', 'Please verify your phone number again.'));
  return () => void codes.state.proofs.delete(uid);
}
