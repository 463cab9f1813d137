import { createContext } from 'react';

/** Told by a layer when it opens and closes. A screen of its own covers the last one without help. */
export const CoverContext = createContext((_isCovered: boolean): void => undefined);
