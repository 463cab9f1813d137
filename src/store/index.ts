import type { Reducer } from '@reduxjs/toolkit';

export type SlicesOf<Reducers> = { readonly [Name in keyof Reducers]: Reducers[Name] extends Reducer<infer Slice> ? Slice : never };

/** Each area adds its slices, see src/app/areas. Views of home read home's only: the others come later. */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it.
export interface RootState {}
