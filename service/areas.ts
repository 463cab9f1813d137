import { account } from './account';
import { address } from './address';
import { app } from './app';
import type { Area } from './area';
import { codes } from './codes';
import { identities } from './identities';
import { mails } from './mails';
import { merchant } from './merchant';
import { order } from './order';
import { outbox } from './outbox';
import { phone } from './phone';
import { places } from './places';
import { profile } from './profile';
import { signUp } from './signUp';
import { vendors } from './vendors';

export const areas: readonly Area[] = [
  app,
  phone,
  account,
  profile,
  signUp,
  codes,
  identities,
  mails,
  outbox,
  address,
  merchant,
  order,
  places,
  vendors,
];
