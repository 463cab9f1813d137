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

/** The areas that load after the first screen, each with the first of its screens. */
export const areas = {
  ordering: () => import('@/app/areas/ordering'),
  account: () => import('@/app/areas/account'),
  profile: () => import('@/app/areas/profile'),
  express: () => import('@/app/areas/express'),
  chat: () => import('@/app/areas/chat'),
  review: () => import('@/app/areas/review'),
} satisfies Readonly<Record<string, () => Promise<Area>>>;

declare module '@/store' {
  interface Areas extends Readonly<typeof areas> {}
}
