import { createAction } from '@reduxjs/toolkit';

type Screen = {
  readonly name: string;
  /** The records that the screen shows. */
  readonly ids: readonly string[];
};

/** Removes loaded records after a screen failed to draw them. What the customer has chosen or typed stays. */
export const dropLoaded = createAction<Screen>('[APP] DROP_LOADED');

export const withoutIds = <Value>(records: Readonly<Record<string, Value>>, ids: readonly string[]) =>
  Object.fromEntries(Object.entries(records).filter(([id]) => !ids.includes(id)));
