import { account } from './account';
import { app } from './app';
import type { Area } from './area';
import { merchant } from './merchant';
import { vendors } from './vendors';

export const areas: readonly Area[] = [app, account, merchant, vendors];
