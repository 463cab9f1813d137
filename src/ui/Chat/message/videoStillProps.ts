import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoStillProps = {
  readonly uri: string;
  readonly style?: StyleProp<ViewStyle>;
  /** Stands in its middle, unless no picture can be had. */
  readonly children: ReactNode;
};
