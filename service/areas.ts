import { account } from './account';
import type { Area } from './area';
import { merchant } from './merchant';
import { places } from './places';

export const areas: readonly Area[] = [account, merchant, places];
