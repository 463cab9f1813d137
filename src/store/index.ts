import type { Reducer } from '@reduxjs/toolkit';

export type SlicesOf<Reducers> = { readonly [Name in keyof Reducers]: Reducers[Name] extends Reducer<infer Slice> ? Slice : never };

/** Each area adds its slices, see src/app/areas. Views of home use only home's slices, because the others load later. */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it.
export interface RootState {}

/** The areas that load after home, see src/app/areas.ts. */
// biome-ignore lint/suspicious/noEmptyInterface: their table fills it.
export interface Areas {}
export type AreaName = keyof Areas;
