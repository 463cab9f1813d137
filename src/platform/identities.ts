import type { AppleIdentity, FacebookIdentity } from '@/model/account/session';
import { AnalyticsTarget } from '@/model/app/analytics';
import { createQueue } from '@/utils/queue';
import { askVendor } from './askVendor';
import { callVendor } from './vendors';

export type IdentityProvider = 'facebook' | 'apple';

/**
 * Facebook and Apple let the customer sign in on a page of their own. Their kits are no part of this build:
 * the kit's `IdentityDialog` stands for that page, and answers with the id of one of the people that the local service makes up.
 */
export const identityDialogs = createQueue<IdentityProvider, string | null>();

/** Null when the customer has thought better of it. */
export const askFacebook = () => ask<FacebookIdentity>('facebook');
export const askApple = () => ask<AppleIdentity>('apple');

async function ask<Identity>(provider: IdentityProvider) {
  const personId = await identityDialogs.ask(provider);
  return personId === null ? null : askVendor<Identity>(`identities/${provider}/sign-in`, { personId });
}

export const forgetFacebook = () => callVendor(AnalyticsTarget.FACEBOOK, 'logOut');
