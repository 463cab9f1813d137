import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = { readonly seek: (seconds: number) => void };

export type VideoProps = {
  readonly ref?: Ref<VideoHandle>;
  readonly uri: string;
  /** Takes the shape of its place, unless it is to be cut or to leave room there. */
  readonly fit?: 'fill' | 'cover' | 'contain';
  /** Shown until the video has begun; none when empty. */
  readonly poster: string;
  readonly isPaused: boolean;
  readonly isMuted: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** All in seconds. */
  readonly onLoad: (duration: number) => void;
  readonly onProgress?: (time: number) => void;
  readonly onEnd?: () => void;
  readonly onError?: () => void;
};
