import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ResizeMode } from '@/model/home/serverView';
import type { ImageFit } from '@/ui/commons/imageProps';
import { ColorPalette } from '@/ui/commons/theme';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';

type Props = {
  readonly uri?: string;
  /** In points. Without it the picture fills its place, which doesn't change when the card is measured. */
  readonly size?: number | null;
  /** Width to height. */
  readonly ratio?: number;
  readonly shape?: string;
  readonly resizeMode?: ResizeMode;
  readonly isBare?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
};

export const fits: Readonly<Record<ResizeMode, ImageFit>> = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' };

/** A card's picture, in the size and shape that the service has set. */
export const CardPicture = ({ uri, size, ratio, shape, resizeMode = 'cover', isBare, style, children }: Props) => (
  <MerchantImage
    uri={uri}
    type="small"
    resizeMode={fits[resizeMode]}
    isBare={isBare}
    style={[
      styles.frame,
      { width: size || '100%', aspectRatio: ratio || 1 },
      shape === 'rounded-rect' && styles.rounded,
      shape === 'circle' && styles.circle,
      style,
    ]}
  >
    {children}
  </MerchantImage>
);

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: ColorPalette.BLACK_BORDER_RGB },
  rounded: { borderRadius: 8 },
  circle: { borderRadius: 9999 },
});
