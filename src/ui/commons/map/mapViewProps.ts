import type { ReactNode, Ref } from 'react';
import type { Coordinates } from '@/model/coordinates';
import type { Region } from '@/model/map';

export type MapRef = {
  readonly moveTo: (middle: Coordinates) => void;
  /** Brings a part of the map into view, whole. */
  readonly showRegion: (region: Region, isAnimated: boolean) => void;
};

export type MapViewProps = {
  readonly ref?: Ref<MapRef>;
  readonly initialRegion: Region;
  /** Only with the customer's permission. */
  readonly showsUserLocation?: boolean;
  readonly onTouchStart?: () => void;
  readonly onMapReady?: () => void;
  /** It moves now, and will come to rest. */
  readonly onRegionChangeStart?: () => void;
  /** The map has come to rest, also after it has opened. */
  readonly onRegionChangeComplete?: (middle: Coordinates) => void;
  /** Two fingers may turn and tilt it, where the map can. */
  readonly canTurn?: boolean;
  /** Its markers. */
  readonly children?: ReactNode;
};
