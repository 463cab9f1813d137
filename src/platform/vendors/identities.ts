import type { AppleIdentity, FacebookIdentity } from '@/model/account/session';
import { AnalyticsTarget } from '@/model/app/analytics';
import { createQueue } from '@/utils/queue';
import { askVendor } from './askVendor';
import { callVendor } from './callVendor';

type Person = { readonly id: string; readonly name: string; readonly picture: string; readonly hint: string };
export type IdentityQuestion = { readonly provider: 'facebook' | 'apple'; readonly people: readonly Person[] };

/**
 * Facebook and Apple sign customers in on a page of their own. Their kits aren't part of this build:
 * `IdentityDialog` replaces that page. It offers invented people from the local service, and returns the id of the chosen one.
 */
export const identityDialogs = createQueue<IdentityQuestion, string | null>();

/** Null when the customer cancels. */
export const askFacebook = () => ask<FacebookIdentity>('facebook');
export const askApple = () => ask<AppleIdentity>('apple');

async function ask<Identity>(provider: IdentityQuestion['provider']) {
  const people = await askVendor<readonly Person[]>(`identities/${provider}/people`);
  const personId = await identityDialogs.ask({ provider, people });
  return personId === null ? null : askVendor<Identity>(`identities/${provider}/sign-in`, { personId });
}

export const forgetFacebook = () => callVendor(AnalyticsTarget.FACEBOOK, 'logOut');
