import { randomBytes } from 'node:crypto';
import type { Registration } from '../../src/model/account/session';
import { CheckResultType } from '../../src/model/account/verification';
import { type Area, defineArea } from '../area';
import { giveCoupon } from '../coupon/coupon';
import { findOwner, isValid, requireUnused, requireValid } from '../fields';
import { inLanguage } from '../language';
import { sendLink } from '../outside/mails';
import { refuse } from '../refuse';
import { createUser } from '../seed/users';
import { account, openSession, setPassword } from './account';
import { isPhone, requireProof } from './codes';
import { readFacebookToken, spendAppleCode } from './identities';
import { welcomeFriend } from './referral';

type Checked = { phone?: string; fbId?: string; appleId?: string; name?: string; email?: string; password?: string };
type NewPassword = { phone?: string; password?: string; uid?: string; provider?: string };

/** Creating accounts, and recovering a password. */
export const signUp: Area = defineArea({
  name: 'signUp',
  seed: () => ({}),

  routes(api) {
    api.get<{ Querystring: Checked }>('/auth/users/check', ({ query }) => ({ result: check(query) }));

    api.post<{ Body: Partial<Registration> }>('/auth/users/register', (request) => {
      const { name = '', email = '', password = '', phone = '', fbId, fbAccessToken, appleAuthorizationCode } = request.body;
      const { referralUserId, referenceIds } = request.body;
      if (!isPhone(phone)) refuse(400, inLanguage('Số điện thoại chưa đúng.', 'This is no phone number.'), 400, 'phone');
      requireValid({ name, password, email });
      requireUnused({ phone, email, fbId });
      const spendProof = requireProof({ ...request.body, phone });
      const identity = { ...(fbId && readFacebookToken(fbId, fbAccessToken)), ...(appleAuthorizationCode && spendAppleCode(appleAuthorizationCode)) };
      requireUnused(identity);
      spendProof();
      const id = `customer-${randomBytes(4).toString('hex')}`;
      const unknown = { gender: undefined, birthday: undefined, settings: {} };
      const user = createUser({ id, name: name.trim(), email, password, phone, emailVerified: false, ...unknown, ...identity });
      account.state.users.set(user.id, user);
      sendLink(request, 'email', user);
      // The welcome message in the inbox names its code.
      giveCoupon(user.id, 'CHAOBAN');
      if (referralUserId) welcomeFriend(user.id, referralUserId, referenceIds);
      return openSession(user.id);
    });

    api.post<{ Body: { phone?: string } }>('/auth/users/password-token', (request) => {
      const user = findByTypedPhone(request.body.phone);
      sendLink(request, 'password', user);
      return { email: mask(user.email) };
    });

    api.put<{ Body: NewPassword }>('/auth/users/password-otp', ({ body: { phone, password = '', ...proof } }) => {
      const user = findByTypedPhone(phone);
      requireValid({ password });
      const spendProof = requireProof({ ...proof, phone: user.phone ?? '' });
      setPassword(user, password);
      spendProof();
      return openSession(user.id);
    });
  },
});

function check({ phone, fbId, appleId, name, email, password }: Checked) {
  if (name !== undefined) return isValid('name', name) ? CheckResultType.VALID : 'INVALID';
  if (password !== undefined) {
    requireValid({ password });
    return CheckResultType.VALID;
  }
  if (email !== undefined && !isValid('email', email)) return 'INVALID';
  const owner = findOwner('phone', phone) ?? findOwner('fbId', fbId) ?? findOwner('appleId', appleId) ?? findOwner('email', email);
  if (!owner) return CheckResultType.NONEXISTS;
  return owner.isDeleted ? CheckResultType.DELETED : CheckResultType.EXISTS;
}

/** For a new password the app sends the number as it was typed, without the country code. */
function findByTypedPhone(typed = '') {
  const digits = typed.replace(/^0/, '');
  const user = [...account.state.users.values()].find(({ phone, isDeleted }) => phone?.replace(/^\+8[24]/, '') === digits && !isDeleted);
  return user ?? refuse(404, inLanguage('Số điện thoại này chưa có tài khoản.', 'This phone number has no account.'));
}

/** "lan@zorbin.example" becomes "l••@zorbin.example". */
const mask = (email = '') => email.replace(/(?<=.)[^@](?=.*@)/g, '•');
