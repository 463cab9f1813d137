import type { ReactNode, Ref } from 'react';
import type { Coordinates } from '@/model/coordinates';
import type { Region } from '@/model/map';

export type MapRef = {
  readonly moveTo: (middle: Coordinates) => void;
  /** Moves the map to show a whole region. */
  readonly showRegion: (region: Region, isAnimated: boolean) => void;
};

export type MapViewProps = {
  readonly ref?: Ref<MapRef>;
  readonly initialRegion: Region;
  /** Shows the customer's position, if that is permitted. */
  readonly showsUserLocation?: boolean;
  readonly onTouchStart?: () => void;
  readonly onMapReady?: () => void;
  readonly onRegionChangeStart?: () => void;
  /** Called when the map stops moving, and once after it has opened. */
  readonly onRegionChangeComplete?: (middle: Coordinates) => void;
  /** Lets two fingers turn and tilt the map, if the phone's map supports that. */
  readonly canTurn?: boolean;
  /** Its markers. */
  readonly children?: ReactNode;
};
