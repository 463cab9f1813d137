import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = { readonly seek: (seconds: number) => void };

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  uri: string;
  /** Shown until the video has begun; none when empty. */
  poster: string;
  isPaused: boolean;
  isMuted: boolean;
  style?: StyleProp<ViewStyle>;
  /** All in seconds. */
  onLoad: (duration: number) => void;
  onProgress: (time: number) => void;
  onEnd: () => void;
  onError: () => void;
};
