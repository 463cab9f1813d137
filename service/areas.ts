import { account } from './account';
import { address } from './address';
import { app } from './app';
import type { Area } from './area';
import { merchant } from './merchant';
import { phone } from './phone';
import { places } from './places';
import { vendors } from './vendors';

export const areas: readonly Area[] = [app, phone, account, address, merchant, places, vendors];
