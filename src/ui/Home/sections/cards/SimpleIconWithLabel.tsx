/*
 * Draws an icon and its label in a column or a row, as one pressable card. The icon is either
 * drawn from the app's own set or loaded as a picture, and both go through CardPicture to get the
 * same frame. The icon's measurements also decide the distance to the label.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { IconItemData } from '@/model/home/dynamicSection';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { extractTestProps } from '@/ui/commons/testProps';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CardPicture } from './CardPicture';
import { type CardProps, CardTouchable } from './CardTouchable';

/**
 * An item from the service, extended with what the app can set for its own icons.
 */
type Data = IconItemData & {
  /** One of the app's own icons instead of a picture. */
  readonly svgName?: IconName;
  readonly svgColor?: string;
  /**
   * These are applied after the label's own properties and so replace them, except for the style,
   * which is merged.
   */
  readonly labelTextProps?: ComponentProps<typeof Text>;
};

/** Larger icons get more space around the text. */
const SMALL_ICON = 56;

/** A picture with a short text below or beside it. */
export function SimpleIconWithLabel({ data, style, width = 0, testID, ...touchable }: CardProps<Data>) {
  const { label, labelType, labelNumberOfLines, labelTextProps, horizontal, marginHorizon = 0, marginVertical } = data;
  const { imageUri, svgName, svgColor, iconSize, iconRatio, iconType, resizeMode, noBorder, showIconPlaceholder = true, defaultImageHidden } = data;
  // Without any icon its space is kept too, unless showIconPlaceholder is false.
  const hasIcon = Boolean(svgName || imageUri) || showIconPlaceholder;
  // Without a size of its own, the icon gets the width of its place less the margins: 80 with a
  // marginHorizon of 16 leaves 64, matching the padding of 8 on each side.
  const iconWidth = iconSize || width - marginHorizon;
  // What counts is the side facing the label: the width in a row, the height in a column. An icon
  // 64 wide with a ratio of 2 is 32 high, so it is small above a label but large beside one.
  const isLarge = (horizontal ? iconWidth : iconWidth / (iconRatio || 1)) > SMALL_ICON;
  // A label without an icon gets no gap, which would push it off centre.
  const gap = hasIcon ? (isLarge ? 8 : 4) : 0;
  return (
    <CardTouchable data={data} {...touchable} {...extractTestProps({ testID }, 'wrapper')} style={[style, horizontal ? styles.beside : styles.below]}>
      {hasIcon && (
        <View style={[styles.icon, horizontal && !iconSize && styles.half, { paddingHorizontal: iconSize ? 0 : marginHorizon / 2, marginVertical }]}>
          <CardPicture
            uri={svgName ? undefined : imageUri}
            size={iconSize}
            ratio={iconRatio}
            shape={iconType}
            resizeMode={resizeMode}
            isBare={defaultImageHidden || Boolean(svgName)}
            style={[styles.frame, noBorder && styles.noBorder]}
          >
            {svgName && <Icon name={svgName} width={iconWidth} height={iconWidth / (iconRatio || 1)} fill={svgColor} />}
          </CardPicture>
        </View>
      )}
      {label ? (
        <Text
          overline1Reg
          overline1Med={labelType === 'primary'}
          GREY_600
          GREY_950={labelType === 'primary'}
          numberOfLines={labelNumberOfLines}
          {...extractTestProps({ testID }, 'label')}
          {...labelTextProps}
          style={[styles.label, horizontal ? { marginLeft: gap } : { marginTop: gap }, labelTextProps?.style]}
        >
          {label}
        </Text>
      ) : null}
    </CardTouchable>
  );
}

/**
 * The half width applies only in a row and without a fixed icon size.
 */
const styles = StyleSheet.create({
  below: { alignItems: 'stretch', justifyContent: 'center' },
  beside: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { alignItems: 'center' },
  half: { width: '50%' },
  frame: { borderColor: ColorPalette.BLACK_BORDER_RGB2 },
  noBorder: { borderWidth: 0 },
  label: { flexShrink: 1, textAlign: 'center' },
});
