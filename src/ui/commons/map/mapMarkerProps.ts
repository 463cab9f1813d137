import type { ReactNode } from 'react';
import type { Coordinates } from '@/model/coordinates';

export type MapMarkerProps = {
  /** When this changes, the marker moves smoothly. */
  readonly at: Coordinates;
  /** The part of the drawing that marks the place. */
  readonly anchor: 'foot' | 'middle';
  readonly isAbove?: boolean;
  readonly testID?: string;
  readonly children: ReactNode;
};

/** How long markers and the camera move, in milliseconds. */
export const MOVE = 1000;
