import { createContext } from 'react';

/** Where the upper left corner of a still map is on the world map, and how many points on the screen a unit of the world map takes. */
export type MapFrame = { readonly left: number; readonly top: number; readonly scale: number };

/** The still map for the markers inside it; markers of a map that moves have none. */
export const StillMapContext = createContext<MapFrame | undefined>(undefined);
