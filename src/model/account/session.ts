import type { User } from '@/model/account/user';
import type { Failure } from '@/model/errors';

export type Tokens = { readonly token: string; readonly refreshToken: string };

/** What every way of signing in answers. */
export type AuthSession = Tokens & { readonly user: User };

/** What the secure store holds, under a name that tells whose it is. */
export type Credentials = Tokens & { readonly key: string };

export type FacebookIdentity = { readonly fbId: string; readonly fbAccessToken: string };

/** What Sign in with Apple hands out. */
export type AppleIdentity = { readonly user: string; readonly authorizationCode: string };

/** Lets the customer into the chat service, as the user it knows. */
export type ChatToken = {
  readonly token: string;
  /** In milliseconds since 1970. */
  readonly expiresAt: number;
  readonly userId: string;
};

/** The chat token held, and why the last request for one failed. */
export type ChatSession = Partial<ChatToken> & { readonly error: Failure | null };
