import type { User } from '@/model/account/user';

/** The signed-in customer, as pages of the service get to know them. */
export type UserData = {
  readonly id: string;
  readonly name: string;
  readonly token: string;
  readonly blocked: boolean;
  readonly loyalty: { readonly point?: number; readonly tierName?: string };
};

export function getUserData(user: User | null, token: string | undefined): UserData | null {
  if (!user?.id || !token) return null;
  return { id: user.id, name: user.name, token, blocked: user.blocked ?? false, loyalty: {} };
}
