/*
 * Draws a bar that looks like a text field but only reports a press through `onOpenSearch`. With
 * `isKessaMarket` the text is fixed and the flag is reported; otherwise the rotating box reports
 * the keyword that it shows at that moment. `isSubHome` independently decides the placement and
 * the look of the box.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { RotatingKeywordSearchBox } from './RotatingKeywordSearchBox';

type Props = {
  /**
   * May hold animated values, which is why the outer element is an `Animated.View`.
   * `inputAreaStyle` goes to the field inside, and its type allows plain styles only.
   */
  readonly style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  readonly inputAreaStyle?: StyleProp<ViewStyle>;
  readonly isKessaMarket?: boolean;
  /** The bar is a row of the list, instead of being above it. */
  readonly isSubHome?: boolean;
  /** `keyword`: the one that the bar has shown, to be searched at once. */
  readonly onOpenSearch: (search: { readonly keyword?: string; readonly isKessaMarket?: boolean }) => void;
  /** Shown in the bar, below the field. */
  readonly children?: ReactNode;
};

/** Looks like a search field, and opens the search screen. */
export function HomeSearchBar({ style, inputAreaStyle, isKessaMarket = false, isSubHome = false, onOpenSearch, children }: Props) {
  // `inputAreaStyle` comes after both variants, so it can override their margins, padding and
  // background.
  const boxStyle = [styles.box, isSubHome ? styles.boxInList : styles.boxOverList, inputAreaStyle];
  // Used by the field with fixed text; the rotating box colours its own icon and words.
  const color = isSubHome ? ColorPalette.GREY_500 : ColorPalette.GREY_600;
  return (
    <Animated.View style={[isSubHome ? styles.inList : styles.overList, style]}>
      {isKessaMarket ? (
        <Touchable activeOpacity={0.8} hitSlop={2} onPress={() => onOpenSearch({ isKessaMarket })} style={[boxStyle, styles.centred]}>
          <Icon name="Search" width={20} height={20} fill={color} />
          <Text body1Reg style={{ color }}>
            {translate(isSubHome ? 'placeholder.find_merchant_or_product' : 'placeholder.search_item')}
          </Text>
        </Touchable>
      ) : (
        <RotatingKeywordSearchBox style={boxStyle} onPress={(keyword) => onOpenSearch({ keyword })} />
      )}
      {children}
    </Animated.View>
  );
}

/**
 * `overList` takes the bar out of the layout, so it reserves no space and whatever lies under it
 * must leave room at the top.
 */
const styles = StyleSheet.create({
  overList: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'stretch',
    justifyContent: 'center',
    backgroundColor: ColorPalette.WHITE,
  },
  inList: { paddingHorizontal: 16, paddingVertical: 8 },
  box: { flexDirection: 'row', alignItems: 'center', height: 40, borderRadius: 8 },
  boxOverList: { marginHorizontal: 16, paddingHorizontal: 16, backgroundColor: ColorPalette.GREY_200 },
  boxInList: { paddingHorizontal: 16, backgroundColor: ColorPalette.WHITE, ...Shadows.type1 },
  centred: { justifyContent: 'center', gap: 6 },
});
