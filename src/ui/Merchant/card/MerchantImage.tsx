import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Image } from '@/ui/commons/Image';
import type { ImageFit } from '@/ui/commons/imageProps';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { ColorPalette } from '@/ui/commons/theme';
import { useIsLate } from '@/ui/commons/useIsLate';

type Props = {
  readonly uri?: string | null;
  /** The size of the logo that is shown while there is no picture. */
  readonly type?: 'small' | 'large';
  readonly resizeMode?: ImageFit;
  /** Shows no logo, for drawings on a coloured background. */
  readonly isBare?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  readonly children?: ReactNode;
};

/** The picture of a merchant or dish, with a grey logo until it has loaded, or if it fails to. Fast enough for long lists. */
export function MerchantImage({ uri, type = 'large', resizeMode = 'contain', isBare = false, style, children }: Props) {
  const { isLate, onArrival } = useIsLate(uri);
  return (
    <LogoPlaceholder type={type} placeholderHidden={isBare || !isLate} containerStyle={[styles.area, !isBare && styles.ground, style]}>
      {uri ? <Image source={uri} contentFit={resizeMode} onLoad={onArrival} style={StyleSheet.absoluteFill} /> : null}
      {children}
    </LogoPlaceholder>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  ground: { backgroundColor: ColorPalette.GREY_100 },
});
