import type { ImageContentFit } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { logoSizes } from '@/ui/commons/LogoPlaceholder';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';

type Props = {
  readonly uri?: string | null;
  /** How large the logo is that stands in for the picture. */
  readonly type?: keyof typeof logoSizes;
  readonly resizeMode?: ImageContentFit;
  readonly style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  readonly children?: ReactNode;
};

/** A merchant's or a dish's picture; the grey logo until it is there, and when it never comes. */
export const MerchantImage = ({ uri, type = 'large', resizeMode = 'contain', style, children }: Props) => (
  <NetworkImage
    uri={uri}
    resizeMode={resizeMode}
    default={{ svg: { name: 'Logo', fill: ColorPalette.GREY_300, ...logoSizes[type] } }}
    style={[styles.ground, style]}
  >
    {children}
  </NetworkImage>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
});
