import { createAction } from '@reduxjs/toolkit';

type Screen = {
  readonly name: string;
  /** The records that the screen shows. Empty for one that isn't about certain records. */
  readonly ids: readonly string[];
};

/** Removes loaded records after a screen failed to draw them. What the customer has chosen or typed stays. */
export const dropLoaded = createAction<Screen>('[APP] DROP_LOADED');

export const withoutIds = <Value>(records: Readonly<Record<string, Value>>, ids: readonly string[]) =>
  Object.fromEntries(Object.entries(records).filter(([id]) => !ids.includes(id)));

/** The records that aren't on the failed screen. One that isn't about certain records may show any. */
export const withoutShown = <Value>(records: Readonly<Record<string, Value>>, { ids }: Screen) => (ids.length === 0 ? {} : withoutIds(records, ids));

/** Whether the answer to a question may be on the failed screen. The screens below it keep theirs. */
export const isShownOn = ({ ids }: Screen, question: unknown) => {
  const text = JSON.stringify(question) ?? '';
  return ids.length === 0 || ids.some((id) => text.includes(JSON.stringify(id)));
};
