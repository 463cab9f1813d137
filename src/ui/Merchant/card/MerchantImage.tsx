import { Image, type ImageContentFit } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { ColorPalette } from '@/ui/commons/theme';

type Props = {
  readonly uri?: string | null;
  /** How large the logo is that stands in for the picture. */
  readonly type?: 'small' | 'large';
  readonly resizeMode?: ImageContentFit;
  readonly style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  readonly children?: ReactNode;
};

/** A merchant's or a dish's picture; the grey logo until it is there, and when it never comes. Light enough for long lists. */
export function MerchantImage({ uri, type = 'large', resizeMode = 'contain', style, children }: Props) {
  const [loadedUri, setLoadedUri] = useState<string>();
  return (
    <LogoPlaceholder type={type} placeholderHidden={Boolean(uri) && uri === loadedUri} containerStyle={[styles.area, style]}>
      {uri ? (
        <Image
          source={uri}
          accessibilityLabel=""
          contentFit={resizeMode}
          transition={150}
          onLoad={() => setLoadedUri(uri)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {children}
    </LogoPlaceholder>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden', backgroundColor: ColorPalette.GREY_100 },
});
