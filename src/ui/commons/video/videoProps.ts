import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = { readonly seek: (seconds: number) => void };

export type VideoProps = {
  readonly ref?: Ref<VideoHandle>;
  readonly uri: string;
  /** By default the video is stretched to the shape of its place. */
  readonly fit?: 'fill' | 'cover' | 'contain';
  /** A picture shown until the video has started; "" for none. */
  readonly poster: string;
  readonly isPaused: boolean;
  readonly isMuted: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** All times are in seconds. */
  readonly onLoad: (duration: number) => void;
  readonly onProgress?: (time: number) => void;
  readonly onEnd?: () => void;
  readonly onError?: () => void;
};
