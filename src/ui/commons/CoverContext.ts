import { createContext } from 'react';

/** A layer calls it when it opens and closes, so that `Layered` can hide what is below. A layer that is a screen of its own needs no help. */
export const CoverContext = createContext((_isCovered: boolean): void => undefined);
