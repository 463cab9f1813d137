import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { User } from '../../src/model/account/user';
import { readPhone } from '../app/apps';
import { type Area, defineArea } from '../area';
import { inLanguage } from '../language';
import { refuse } from '../refuse';
import { type ServiceUser, seedUsers } from '../seed/users';
import { type Attempts, canAttempt, countAttempt } from './attempts';

/** A phone on which a customer is signed in, with its valid refresh tokens, the newest last. */
type Session = {
  readonly userId: string;
  refreshTokens: readonly string[];
  /** The phone's id, once it has sent a request. */
  phone?: string;
};
type AccessToken = { readonly session: Session; endsAt: number };

export type AccountState = {
  readonly users: Map<string, ServiceUser>;
  readonly sessions: Set<Session>;
  readonly accessTokens: Map<string, AccessToken>;
  /** By the network address of the device. */
  readonly wrongPasswords: Attempts;
  tokenLifeInSeconds: number;
};

const MINUTE = 60_000;

export const account: Area<AccountState> = defineArea({
  name: 'account',

  seed: () => ({
    users: new Map(seedUsers().map((user) => [user.id, user])),
    sessions: new Set(),
    accessTokens: new Map(),
    wrongPasswords: new Map(),
    tokenLifeInSeconds: 3600,
  }),

  routes(api) {
    api.post<{ Body: { phone?: string; password?: string } }>('/auth/users/login', ({ ip, body: { phone = '', password } }) => {
      const user = [...account.state.users.values()].find((one) => one.phone === phone && !one.isDeleted);
      const isRight = user !== undefined && user.password === password;
      // Only wrong passwords count, and only for the device that sends them, so the owner can sign in from any other.
      if (!(isRight ? canAttempt : countAttempt)(account.state.wrongPasswords, ip, 10, 10 * MINUTE))
        refuse(429, inLanguage('Bạn đã thử quá nhiều lần. 10 phút nữa thử lại nhé.', 'You’ve tried too often. Please try again in 10 minutes.'));
      if (!isRight) refuse(401, inLanguage('Số điện thoại hoặc mật khẩu chưa đúng.', 'The phone number or the password is wrong.'));
      return openSession(user.id);
    });

    api.post<{ Params: { userId: string }; Body: { refreshToken?: string } }>('/auth/users/:userId/token', ({ params, body }) => {
      const session = findSession(body.refreshToken);
      if (session?.userId !== params.userId) refuse(401, 'refresh token has been expired', 'AUTHENTICATION_ERROR');
      return renewTokens(session, body.refreshToken);
    });

    api.post<{ Params: { userId: string }; Body: { refreshToken?: string } }>('/auth/users/:userId/logout', (request) => {
      const named = findSession(request.body.refreshToken);
      const session = named?.userId === request.params.userId ? named : requireOwner(request) && findToken(request)?.session;
      if (session) account.state.sessions.delete(session);
      return { result: 'success' };
    });
  },

  desk: {
    trouble: [
      { kind: 'button', id: 'endSessions', label: 'Sign everybody out', hint: 'All sessions run out', press: endSessions },
      { kind: 'button', id: 'endTokens', label: 'Let access tokens run out', hint: 'The app gets new ones by itself', press: endTokens },
      { kind: 'button', id: 'forgetTokens', label: 'Make access tokens invalid', press: () => account.state.accessTokens.clear() },
    ],
    configuration: [{ kind: 'number', field: 'tokenLifeInSeconds', label: 'Seconds that an access token lasts', hint: 'Counts for new ones' }],
  },
});

/** Signs a customer in, and returns the answer of all sign-in endpoints. */
export function openSession(userId: string) {
  const user = account.state.users.get(userId) ?? refuse(404, `No customer ${userId}`);
  const session: Session = { userId, refreshTokens: [] };
  account.state.sessions.add(session);
  return { user: toRecord(user), ...renewTokens(session) };
}

/** Signs the customer out on all phones except the one that has set the new password, because others may know the old one. */
export function setPassword(user: ServiceUser, password: string, request?: FastifyRequest) {
  user.password = password;
  endSessionsOf(user, request && findToken(request)?.session);
}

export function endSessionsOf({ id }: ServiceUser, kept?: Session) {
  for (const session of account.state.sessions) if (session.userId === id && session !== kept) account.state.sessions.delete(session);
}

const findSession = (refreshToken = '') => [...account.state.sessions].find(({ refreshTokens }) => refreshTokens.includes(refreshToken));

/** Each refresh replaces the refresh token. The old one stays valid until the new one is used, because the answer may be lost. */
function renewTokens(session: Session, used = '') {
  const { accessTokens, tokenLifeInSeconds } = account.state;
  const tokens = { token: randomUUID(), refreshToken: randomUUID() };
  accessTokens.set(tokens.token, { session, endsAt: Date.now() + tokenLifeInSeconds * 1000 });
  session.refreshTokens = [...session.refreshTokens.slice(session.refreshTokens.indexOf(used)), tokens.refreshToken];
  return tokens;
}

/** Who is signed in on each phone. The last customer to sign in replaces the one before, who may not have signed out. */
const getCustomersByPhone = () => new Map([...account.state.sessions].map(({ phone, userId }) => [phone, userId]));

export const findCustomerOn = (phone?: string) => getCustomersByPhone().get(phone);

export const getPhones = (userId: string) =>
  new Set([...getCustomersByPhone()].filter(([phone, customer]) => phone && customer === userId).map(([phone]) => phone));

/** The record without the fields that the service doesn't send. */
export function toRecord({ password, fbId, appleId, isDeleted, ...record }: ServiceUser): User {
  return record;
}

function findToken(request: FastifyRequest) {
  const sent = request.headers['x-access-token'];
  if (!sent) return undefined;
  const token = account.state.accessTokens.get(String(sent));
  if (token && token.endsAt <= Date.now()) refuse(401, 'jwt expired', 'AUTHENTICATION_ERROR');
  if (!token || !account.state.sessions.has(token.session)) refuse(401, 'invalid token', 'AUTHENTICATION_ERROR');
  token.session.phone = readPhone(request);
  return token;
}

/** The customer who sends the request, found by the token; undefined without a token. */
export function findCaller(request: FastifyRequest) {
  const token = findToken(request);
  return token && account.state.users.get(token.session.userId);
}

/** The same, but refuses a guest. */
export const requireCaller = (request: FastifyRequest) => findCaller(request) ?? refuse(401, 'invalid token', 'AUTHENTICATION_ERROR');

/** The customer in the path, who must be the one who sends the request. */
export function requireOwner(request: FastifyRequest) {
  const caller = requireCaller(request);
  const { userId } = request.params as { userId?: string };
  if (userId !== caller.id) refuse(403, 'These are another customer’s records.', 'FORBIDDEN');
  return caller;
}

export function endTokens() {
  for (const token of account.state.accessTokens.values()) token.endsAt = 0;
}

/** The next refresh is refused, as after a long absence. */
function endSessions() {
  endTokens();
  account.state.sessions.clear();
}
