import type { Reducer } from '@reduxjs/toolkit';
import type * as home from '@/app/areas/home';

/**
 * What belongs together: slices, what of them outlasts a restart, and watchers, in one file an area.
 * Home's come with the program, these with the first of their screens. All have come soon after the first screen.
 */
export const areas = {
  ordering: () => import('@/app/areas/ordering'),
  account: () => import('@/app/areas/account'),
  chat: () => import('@/app/areas/chat'),
};

export type AreaName = keyof typeof areas;

type Slices<Reducers> = { readonly [Name in keyof Reducers]: Reducers[Name] extends Reducer<infer Slice> ? Slice : never };
type ReducersOf<Area extends AreaName> = Awaited<ReturnType<(typeof areas)[Area]>>['reducers'];
/** One type that holds all of several. */
type Whole<Parts> = (Parts extends unknown ? (part: Parts) => void : never) extends (whole: infer All) => void ? All : never;

export type AllSlices = Slices<typeof home.reducers> & Whole<{ [Area in AreaName]: Slices<ReducersOf<Area>> }[AreaName]>;
