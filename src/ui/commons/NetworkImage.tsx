import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from './Icon';
import { Image } from './Image';
import type { ImageFit } from './imageProps';
import { useNativeDriver } from './motion';
import { Picture } from './Picture';
import type { PictureName } from './pictures/scenes';
import { View } from './View';

const RETRY_MS = 3000;

type Placeholder = {
  readonly color?: string;
  readonly image?: PictureName;
  readonly svg?: Pick<IconProps, 'name' | 'width' | 'height' | 'fill'>;
};

type Props = {
  readonly uri?: string | null;
  readonly style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  readonly resizeMode?: ImageFit;
  /** How often a picture that fails to load is tried again. */
  readonly retry?: number | null;
  readonly default?: Placeholder;
  /** Drawn over the picture. */
  readonly children?: ReactNode;
};

/** A picture of the service, with a placeholder until it has loaded. */
export function NetworkImage({ uri, style, resizeMode = 'cover', retry, default: placeholder = {}, children }: Props) {
  return (
    <Animated.View style={[styles.area, style]}>
      <Loading key={uri} uri={uri} resizeMode={resizeMode} retry={retry ?? 0} placeholder={placeholder} />
      {children && <View style={StyleSheet.absoluteFill}>{children}</View>}
    </Animated.View>
  );
}

type LoadingProps = { readonly uri?: string | null; readonly resizeMode: ImageFit; readonly retry: number; readonly placeholder: Placeholder };

/** Handles one address, so that a new one starts with the placeholder again. */
function Loading({ uri, resizeMode, retry, placeholder }: LoadingProps) {
  const [cover] = useState(() => new Animated.Value(1));
  const [reloads, setReloads] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!hasFailed || reloads >= retry) return;
    const timer = setTimeout(() => {
      setHasFailed(false);
      setReloads(reloads + 1);
    }, RETRY_MS);
    return () => clearTimeout(timer);
  }, [hasFailed, reloads, retry]);

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.placeholder, { opacity: cover, backgroundColor: placeholder.color }]}>
        <PlaceholderDrawing {...placeholder} />
      </Animated.View>
      {uri ? (
        <Image
          key={reloads}
          source={uri}
          contentFit={resizeMode}
          onLoad={() => Animated.timing(cover, { toValue: 0, duration: 150, useNativeDriver }).start()}
          onError={() => setHasFailed(true)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </>
  );
}

function PlaceholderDrawing({ color, image, svg }: Placeholder) {
  if (color) return null;
  if (image) return <Picture name={image} fit="cover" style={StyleSheet.absoluteFill} />;
  return svg ? <Icon {...svg} /> : null;
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  placeholder: { alignItems: 'center', justifyContent: 'center' },
});
