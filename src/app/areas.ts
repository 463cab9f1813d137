import type { ReducersMapObject } from '@reduxjs/toolkit';
import type { Forms } from '@/effects/persistence';
import type { Watcher } from '@/effects/rootSaga';

/** What belongs together, in one file of src/app/areas. */
export type Area = {
  readonly reducers: ReducersMapObject;
  /** What of its slices outlasts a restart: each slice's file says in which form. */
  readonly stored?: Forms;
  readonly watchers: readonly Watcher[];
};

export type BringArea = () => Promise<Area>;

/** Those that come after the first screen. An area is named here by its screens, and comes with the first of them. */
export const areas = new Map<string, BringArea>([['ordering', () => import('@/app/areas/ordering')]]);
