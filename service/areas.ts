import { account } from './account';
import { app } from './app';
import type { Area } from './area';
import { merchant } from './merchant';

export const areas: readonly Area[] = [app, account, merchant];
