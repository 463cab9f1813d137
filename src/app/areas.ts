import type { ReducersMapObject } from '@reduxjs/toolkit';
import type { Forms } from '@/effects/persistence';
import type { Watcher } from '@/effects/rootSaga';

/** The slices and watchers of one area, from its file in src/app/areas. */
export type Area = {
  readonly reducers: ReducersMapObject;
  /** How its slices are stored over a restart, as their files define it. */
  readonly stored?: Forms;
  readonly watchers: readonly Watcher[];
};

export type BringArea = () => Promise<Area>;

/** The areas that load after the first screen, each with the first of its screens. */
export const areas = new Map<string, BringArea>([['ordering', () => import('@/app/areas/ordering')]]);
