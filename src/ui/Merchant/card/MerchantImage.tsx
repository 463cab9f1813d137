import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Image } from '@/ui/commons/Image';
import type { ImageFit } from '@/ui/commons/imageProps';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { ColorPalette } from '@/ui/commons/theme';
import { useIsLate } from '@/ui/commons/useIsLate';

type Props = {
  readonly uri?: string | null;
  /** How large the logo is that stands in for the picture. */
  readonly type?: 'small' | 'large';
  readonly resizeMode?: ImageFit;
  /** Nothing stands in for it: a drawing on the ground that is there. */
  readonly isBare?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  readonly children?: ReactNode;
};

/** A merchant's or a dish's picture; the grey logo when it is late, and when it never comes. Light enough for long lists. */
export function MerchantImage({ uri, type = 'large', resizeMode = 'contain', isBare = false, style, children }: Props) {
  const { isLate, onArrival } = useIsLate(uri);
  return (
    <LogoPlaceholder type={type} placeholderHidden={isBare || !isLate} containerStyle={[styles.area, !isBare && styles.ground, style]}>
      {uri ? <Image source={uri} accessibilityLabel="" contentFit={resizeMode} onLoad={onArrival} style={StyleSheet.absoluteFill} /> : null}
      {children}
    </LogoPlaceholder>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  ground: { backgroundColor: ColorPalette.GREY_100 },
});
