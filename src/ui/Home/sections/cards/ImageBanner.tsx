import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ImageBannerItemData } from '@/model/home/dynamicSection';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { ColorPalette } from '@/ui/commons/theme';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { fits } from './CardPicture';
import { type CardProps, CardTouchable } from './CardTouchable';

/** A wide picture that says it all by itself. */
export function ImageBanner({ data, style, ...touchable }: CardProps<ImageBannerItemData>) {
  const { imageUrl, imageStyle, ratio = 343 / 171, resizeMode = 'cover', borderHidden, marginHorizon } = data;
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <CardTouchable data={data} {...touchable} style={[{ marginHorizontal: marginHorizon }, styles.card, !borderHidden && styles.border, style]}>
      <LogoPlaceholder type="tiny" placeholderHidden={hasLoaded} containerStyle={{ aspectRatio: ratio }}>
        {imageUrl ? (
          <Image
            source={imageUrl}
            loading="eager"
            accessibilityLabel={data.title ?? ''}
            contentFit={fits[resizeMode]}
            transition={150}
            onLoad={() => setHasLoaded(true)}
            style={[toViewStyle(imageStyle), StyleSheet.absoluteFill]}
          />
        ) : null}
      </LogoPlaceholder>
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', alignItems: 'stretch' },
  border: { borderWidth: StyleSheet.hairlineWidth, borderColor: ColorPalette.BLACK_BORDER_RGB },
});
