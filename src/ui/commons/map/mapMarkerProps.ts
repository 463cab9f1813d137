import type { ReactNode } from 'react';
import type { Coordinates } from '@/model/coordinates';

export type MapMarkerProps = {
  /** It glides to a new place. */
  readonly at: Coordinates;
  /** Which part of the drawing stands there. */
  readonly anchor: 'foot' | 'middle';
  readonly isAbove?: boolean;
  readonly testID?: string;
  readonly children: ReactNode;
};

/** How long markers and the camera are on their way, in milliseconds. */
export const MOVE = 1000;
