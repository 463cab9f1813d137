import type { AuthSession, FacebookIdentity, Registration, Tokens } from '@/model/account/session';
import type { User, UserChanges, UserState } from '@/model/account/user';
import type { CheckResultType, PhoneProof } from '@/model/account/verification';
import { API } from '@/services/API';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';
import { withId } from '@/services/withId';

type UserInfo = { phone: string } | { fbId: string } | { appleId: string } | { name: string } | { email: string } | { password: string };
type Identity = FacebookIdentity | { readonly appleId: string; readonly appleAuthorizationCode: string };
type NewPassword = Partial<PhoneProof> & { readonly phone: string; readonly password: string };

/** For requests before the sign-in. */
const withoutToken = { tokenless: true };

const asSession = withFields('user', 'token');

class AccountService extends API {
  checkUserInfo = (info: UserInfo) =>
    this.get<{ readonly result: CheckResultType }>(path`auth/users/check`, info, withoutToken).then(withFields('result'));
  login = (body: { readonly phone: string; readonly password: string }) =>
    this.post<AuthSession>(path`auth/users/login`, body, withoutToken).then(asSession);
  loginWithFacebook = (identity: FacebookIdentity) =>
    this.post<AuthSession>(path`auth/users/loginWithFacebook`, identity, withoutToken).then(asSession);
  loginWithApple = (appleAuthorizationCode: string) =>
    this.post<AuthSession>(path`auth/users/loginWithApple`, { appleAuthorizationCode }, withoutToken).then(asSession);
  signup = (body: Registration) => this.post<AuthSession>(path`auth/users/register`, body, withoutToken).then(asSession);
  /** The refresh token identifies the session, even if the access token has expired. */
  logout = (userId: string, refreshToken?: string) => this.post(path`auth/users/${userId}/logout`, { refreshToken });
  refreshToken = (userId: string, refreshToken?: string) =>
    this.post<Tokens>(path`auth/users/${userId}/token`, { refreshToken }, withoutToken).then(withFields('token'));

  /** Mails a link to the customer; returns the masked address. */
  forgotPassword = (phone: string) =>
    this.post<{ readonly email: string }>(path`auth/users/password-token`, { phone }, withoutToken).then(withFields('email'));
  recoverPassword = (body: NewPassword) => this.put<AuthSession>(path`auth/users/password-otp`, body, withoutToken).then(asSession);
  requestOtp = (phone: string) =>
    this.post<{ readonly token: string }>(path`notifications/request-otp`, { phone }, withoutToken).then(withFields('token'));
  verifyOtp = (requestToken: string, otpCode: string) =>
    this.post<{ readonly token: string; readonly ttl: number }>(path`notifications/verify-otp`, { requestToken, otpCode }, withoutToken).then(
      withFields('token'),
    );

  getUser = (userId: string) => this.get<User>(path`users/${userId}`).then(withId(userId));
  updateUser = (userId: string, changes: UserChanges & Partial<PhoneProof>) => this.put<User>(path`users/${userId}`, changes).then(withId(userId));
  linkIdentity = (userId: string, identity: Identity) => this.put<User>(path`users/${userId}`, identity);
  deleteAccount = (userId: string) => this.delete(path`users/${userId}`);
  verifyEmail = (userId: string) => this.post<{ readonly result: string }>(path`users/${userId}/verify`).then(withFields('result'));
  getUserState = (userId: string) => this.get<UserState>(path`users/${userId}/state`).then(withFields('orders', 'messages'));
}

export const accountService = new AccountService();
