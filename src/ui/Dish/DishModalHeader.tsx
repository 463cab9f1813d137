import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { follow } from '@/ui/commons/motion';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { capitalizeFirstLetter } from '@/utils/text';
import { IMAGE_HEIGHT } from './imageHeight';

export const HEADER_HEIGHT = 44;

type Props = {
  readonly title: string;
  /** With a picture, the bar appears only when the content scrolls over it. */
  readonly showImage: boolean;
  readonly scrollY: Animated.Value;
  readonly dismiss: () => void;
};

/** The bar with the button that closes the dish, and the dish's name once the one below has scrolled away. */
export function DishModalHeader({ title, showImage, scrollY, dismiss }: Props) {
  const fade = (from: number, to: number, outputRange: [number, number]) => follow(scrollY, [from, to], outputRange);
  const arrival = showImage ? fade(0, IMAGE_HEIGHT, [0, 1]) : 1;
  const plain = showImage ? fade(IMAGE_HEIGHT, IMAGE_HEIGHT + 1, [0, 1]) : 1;
  return (
    <Animated.View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity: arrival }]} />
      <Animated.Text allowFontScaling={false} numberOfLines={1} aria-hidden style={[styles.title, { opacity: arrival }]}>
        {capitalizeFirstLetter(title)}
      </Animated.Text>
      <Touchable testID="close_button" accessibilityLabel={translate('alert.button.close')} onPress={dismiss} style={styles.close}>
        {showImage && (
          <Animated.View style={[styles.icon, { opacity: fade(IMAGE_HEIGHT, IMAGE_HEIGHT + 1, [1, 0]) }]}>
            <Icon name="CloseInCircle" width={28} height={28} />
          </Animated.View>
        )}
        <Animated.View style={[styles.icon, { opacity: plain }]}>
          <Icon name="Close" />
        </Animated.View>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  ground: { backgroundColor: ColorPalette.WHITE, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200, pointerEvents: 'none' },
  title: { ...DSTypography.title3Med, width: '75%', color: ColorPalette.GREY_950, textAlign: 'center', pointerEvents: 'none' },
  close: { position: 'absolute', top: 0, left: 0, width: HEADER_HEIGHT, height: HEADER_HEIGHT },
  icon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
