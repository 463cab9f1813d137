import type { Map as LeafletMap } from 'leaflet';
import { createContext } from 'react';

export type OpenedMap = { readonly leaflet: typeof import('leaflet'); readonly map: LeafletMap };

/** The map that markers stand on, once it is there. */
export const MapContext = createContext<OpenedMap | undefined>(undefined);
