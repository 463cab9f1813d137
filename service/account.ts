import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { type Area, defineArea } from './area';
import { refuse } from './refuse';
import { type ServiceUser, seedUsers } from './seed/users';

type Token = { readonly userId: string; readonly endsAt: number };

type AccountState = {
  readonly users: Map<string, ServiceUser>;
  readonly accessTokens: Map<string, Token>;
  readonly refreshTokens: Map<string, string>;
  tokenLifeInSeconds: number;
};

export const account: Area<AccountState> = defineArea({
  name: 'account',

  seed: () => ({
    users: new Map(seedUsers().map((user) => [user.id, user])),
    accessTokens: new Map(),
    refreshTokens: new Map(),
    tokenLifeInSeconds: 3600,
  }),

  routes(api) {
    api.post<{ Params: { userId: string }; Body: { refreshToken?: string } }>('/auth/users/:userId/token', ({ params, body }) => {
      const { refreshTokens } = account.state;
      const { refreshToken = '' } = body;
      if (refreshTokens.get(refreshToken) !== params.userId) refuse(401, 'refresh token has been expired', 'AUTHENTICATION_ERROR');
      refreshTokens.delete(refreshToken);
      const { user: _, ...tokens } = openSession(params.userId);
      return tokens;
    });
  },

  desk: [
    { kind: 'number', field: 'tokenLifeInSeconds', label: 'Life of new access tokens (s)' },
    { kind: 'button', id: 'endTokens', label: 'End all access tokens now', press: () => endTokens(account.state.accessTokens) },
    { kind: 'button', id: 'endSessions', label: 'End all sessions now', press: endSessions },
  ],
});

/** Signs a customer in: what every sign-in endpoint answers. */
export function openSession(userId: string) {
  const { users, accessTokens, refreshTokens, tokenLifeInSeconds } = account.state;
  const user = users.get(userId) ?? refuse(404, `No customer ${userId}`);
  const token = randomUUID();
  const refreshToken = randomUUID();
  accessTokens.set(token, { userId, endsAt: Date.now() + tokenLifeInSeconds * 1000 });
  refreshTokens.set(refreshToken, userId);
  const { password: _, ...record } = user;
  return { user: record, token, refreshToken };
}

/** The customer who asks, by the token; none when no token was sent. */
export function findCaller(request: FastifyRequest) {
  const sent = request.headers['x-access-token'];
  if (!sent) return undefined;
  const token = account.state.accessTokens.get(String(sent)) ?? refuse(401, 'invalid token', 'AUTHENTICATION_ERROR');
  if (token.endsAt <= Date.now()) refuse(401, 'jwt expired', 'AUTHENTICATION_ERROR');
  return account.state.users.get(token.userId);
}

/** The customer whose records a path names, who must be the one who asks. */
export function requireOwner(request: FastifyRequest) {
  const caller = findCaller(request) ?? refuse(401, 'invalid token', 'AUTHENTICATION_ERROR');
  const { userId } = request.params as { userId?: string };
  if (userId !== caller.id) refuse(403, 'These are another customer’s records.', 'FORBIDDEN');
  return caller;
}

function endTokens(tokens: Map<string, Token>) {
  for (const [token, { userId }] of tokens) tokens.set(token, { userId, endsAt: 0 });
}

function endSessions() {
  endTokens(account.state.accessTokens);
  account.state.refreshTokens.clear();
}
