import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoStillProps = {
  readonly uri: string;
  readonly style?: StyleProp<ViewStyle>;
  /** Shown in the middle of the picture, unless there is none. */
  readonly children: ReactNode;
};
