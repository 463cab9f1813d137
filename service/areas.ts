import { account } from './account';
import type { Area } from './area';
import { merchant } from './merchant';

export const areas: readonly Area[] = [account, merchant];
