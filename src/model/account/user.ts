import type { UsersAddress } from '@/model/address/address';

export type User = {
  readonly id: string;
  readonly name: string;
  readonly email: string;
  readonly phone: string;
  readonly savedAddresses?: readonly UsersAddress[];
};

/** What every way of signing in answers. */
export type AuthSession = { readonly user: User; readonly token: string; readonly refreshToken: string };
