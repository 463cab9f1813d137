import type { ImageStyle, StyleProp } from 'react-native';

export type ImageFit = 'cover' | 'contain' | 'fill' | 'none' | 'scale-down';

export type ImageProps = {
  readonly source?: string;
  /** By default the picture fills its place and is cut. */
  readonly contentFit?: ImageFit;
  /** Describes the picture. Without it screen readers skip the picture, because the text beside it says enough. */
  readonly accessibilityLabel?: string;
  /** The address of a smaller version that was shown already, used until this one has loaded. */
  readonly placeholder?: string;
  /** Called with the original size of the picture. */
  readonly onLoad?: (size: { readonly width: number; readonly height: number }) => void;
  readonly onError?: () => void;
  readonly style?: StyleProp<ImageStyle>;
  readonly testID?: string;
};
