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
  /** Nothing stands in for it: a drawing on the ground that is there. */
  readonly isBare?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  readonly children?: ReactNode;
};

/** A merchant's or a dish's picture; the grey logo until it is there, and when it never comes. Light enough for long lists. */
export function MerchantImage({ uri, type = 'large', resizeMode = 'contain', isBare = false, style, children }: Props) {
  const [loadedUri, setLoadedUri] = useState<string>();
  return (
    <LogoPlaceholder
      type={type}
      placeholderHidden={isBare || (Boolean(uri) && uri === loadedUri)}
      containerStyle={[styles.area, !isBare && styles.ground, style]}
    >
      {uri ? (
        <Image
          source={uri}
          accessibilityLabel=""
          contentFit={resizeMode}
          // Lists draw only what comes near: a browser that waited longer would show it too late.
          loading="eager"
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
  area: { overflow: 'hidden' },
  ground: { backgroundColor: ColorPalette.GREY_100 },
});
