import type { Map as LeafletMap } from 'leaflet';
import { createContext } from 'react';

export type OpenedMap = { readonly leaflet: typeof import('leaflet'); readonly map: LeafletMap };

/** The map for the markers inside it, once it has opened. */
export const MapContext = createContext<OpenedMap | undefined>(undefined);
