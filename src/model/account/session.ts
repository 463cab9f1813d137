import type { User } from '@/model/account/user';
import type { PhoneProof } from '@/model/account/verification';
import type { Failure } from '@/model/errors';
import type { CountryCode } from '@/utils/phoneNumber';

export type Tokens = { readonly token: string; readonly refreshToken: string };

/** The answer to every way of signing in. */
export type AuthSession = Tokens & { readonly user: User };

/** The content of the secure store: the tokens and their customer. */
export type Credentials = Tokens & { readonly userId: string };

export type FacebookIdentity = { readonly fbId: string; readonly fbAccessToken: string };

/** The answer of Sign in with Apple. */
export type AppleIdentity = { readonly user: string; readonly authorizationCode: string };

/** An identity that Facebook or Apple has confirmed, and whether it has an account. */
export type Checked<Identity> = { readonly identity: Identity; readonly hasAccount: boolean };

/** Ids by which the service recognises a phone. */
export type ReferenceId = { readonly type: 'deviceId' | 'amplitudeId' | 'cloneAppPackage'; readonly value: string };

/** The data for a new account. */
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

/** Signs the customer in to the chat service. */
export type ChatToken = {
  readonly token: string;
  /** In milliseconds since 1970. */
  readonly expiresAt: number;
  readonly userId: string;
};

/** The stored chat token with its customer, and why the last request for one failed. */
export type ChatSession = Partial<ChatToken> & { readonly ownerId: string; readonly error: Failure | null };
