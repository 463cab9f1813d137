/*
 * Draws a banner whose height follows from its width and ratio, so its space is settled before the
 * picture has loaded.
 */
import { StyleSheet } from 'react-native';
import type { ImageBannerItemData } from '@/model/home/dynamicSection';
import { Image } from '@/ui/commons/Image';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { ColorPalette } from '@/ui/commons/theme';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { useIsLate } from '@/ui/commons/useIsLate';
import { fits } from './CardPicture';
import { type CardProps, CardTouchable } from './CardTouchable';

/** A wide picture without text. */
export function ImageBanner({ data, style, ...touchable }: CardProps<ImageBannerItemData>) {
  // The defaults hold only for undefined. With the default ratio, a banner 343 points wide is 171
  // high.
  const { imageUrl, imageStyle, ratio = 343 / 171, resizeMode = 'cover', borderHidden, marginHorizon } = data;
  // The logo shows only while isLate is true; the picture reports its loading through onArrival.
  const { isLate, onArrival } = useIsLate(imageUrl);
  // The caller's style comes last, so it can replace the margin and the border. On the picture
  // absoluteFill comes last instead, so a position in the item's imageStyle can't move it out of
  // its frame.
  return (
    <CardTouchable data={data} {...touchable} style={[{ marginHorizontal: marginHorizon }, styles.card, !borderHidden && styles.border, style]}>
      <LogoPlaceholder type="tiny" placeholderHidden={!isLate} containerStyle={{ aspectRatio: ratio }}>
        {imageUrl ? (
          <Image
            source={imageUrl}
            accessibilityLabel={data.title}
            contentFit={fits[resizeMode]}
            onLoad={onArrival}
            style={[styles.ground, toViewStyle(imageStyle), StyleSheet.absoluteFill]}
          />
        ) : null}
      </LogoPlaceholder>
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', alignItems: 'stretch' },
  /** The background has to be on this view, so that it gets the picture's rounded corners. */
  ground: { backgroundColor: ColorPalette.GREY_100 },
  border: { borderWidth: StyleSheet.hairlineWidth, borderColor: ColorPalette.BLACK_BORDER_RGB },
});
