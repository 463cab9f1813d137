import type { ImageStyle, StyleProp } from 'react-native';

export type ImageFit = 'cover' | 'contain' | 'fill' | 'none' | 'scale-down';

export type ImageProps = {
  readonly source?: string;
  /** Fills its place and is cut, unless it is to fit in another way. */
  readonly contentFit?: ImageFit;
  /** What it shows, in words; empty where the words beside it say so. */
  readonly accessibilityLabel?: string;
  /** The address of a small one that has been seen already, which stands in until this one is there. */
  readonly placeholder?: string;
  /** Hears how large the picture itself is. */
  readonly onLoad?: (size: { readonly width: number; readonly height: number }) => void;
  readonly onError?: () => void;
  readonly style?: StyleProp<ImageStyle>;
  readonly testID?: string;
};
