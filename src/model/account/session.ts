import type { User } from '@/model/account/user';
import type { PhoneProof } from '@/model/account/verification';
import type { Failure } from '@/model/errors';
import type { CountryCode } from '@/utils/phoneNumber';

export type Tokens = { readonly token: string; readonly refreshToken: string };

/** What every way of signing in answers. */
export type AuthSession = Tokens & { readonly user: User };

/** What the secure store holds, and whose it is. */
export type Credentials = Tokens & { readonly userId: string };

export type FacebookIdentity = { readonly fbId: string; readonly fbAccessToken: string };

/** What Sign in with Apple hands out. */
export type AppleIdentity = { readonly user: string; readonly authorizationCode: string };

/** An identity that Facebook or Apple vouches for, and whether it belongs to an account. */
export type Checked<Identity> = { readonly identity: Identity; readonly hasAccount: boolean };

/** By these the service recognises a phone that it has met before. */
export type ReferenceId = { readonly type: 'deviceId' | 'amplitudeId' | 'cloneAppPackage'; readonly value: string };

/** All that a new account is made of. */
export type Registration = Partial<FacebookIdentity & PhoneProof> & {
  readonly name: string;
  readonly email: string;
  readonly password: string;
  readonly phone: string;
  readonly countryCode: CountryCode;
  readonly appleAuthorizationCode?: string;
  readonly deviceId?: string;
  readonly referralUserId?: string;
  readonly referenceIds: readonly ReferenceId[];
};

/** Lets the customer into the chat service, as the user it knows. */
export type ChatToken = {
  readonly token: string;
  /** In milliseconds since 1970. */
  readonly expiresAt: number;
  readonly userId: string;
};

/** The chat token held, for which customer, and why the last request for one failed. */
export type ChatSession = Partial<ChatToken> & { readonly ownerId: string; readonly error: Failure | null };
