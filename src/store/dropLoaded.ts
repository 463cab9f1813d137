import { createAction } from '@reduxjs/toolkit';

type Screen = {
  readonly name: string;
  /** The records that it is about. */
  readonly ids: readonly string[];
};

/** A screen can't draw what the service has sent, and the customer tries again. What was chosen or typed stays. */
export const dropLoaded = createAction<Screen>('[APP] DROP_LOADED');

export const withoutIds = <Value>(records: Readonly<Record<string, Value>>, ids: readonly string[]) =>
  Object.fromEntries(Object.entries(records).filter(([id]) => !ids.includes(id)));
