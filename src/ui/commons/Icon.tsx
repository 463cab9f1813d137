import { cloneElement } from 'react';
import { type Insets, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { Image } from './Image';
import { type IconName, useIcon } from './icons/IconSet';
import { Stamp } from './Stamp';
import { Svg } from './svg';
import { Touchable } from './Touchable';
import { ColorPalette } from './theme';

type DrawingProps = {
  readonly name?: IconName;
  /** The address of an SVG file, drawn instead of `name`. */
  readonly uri?: string;
  readonly width?: number | '100%';
  readonly height?: number | '100%';
  /** The colour of the icon's outer shape. */
  readonly fill?: string;
  readonly stroke?: string;
  readonly strokeWidth?: number;
  readonly opacity?: number;
  /** Set for icons on each card of a list, which are drawn in a faster way. */
  readonly isRepeated?: boolean;
};

export type IconProps = DrawingProps & {
  /** Makes the icon a button; `disabled`, `noPadding` and `hitSlop` apply to that. */
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly noPadding?: boolean;
  readonly hitSlop?: Insets | number;
  /** The style of the outer element: the button, if there is one. */
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly testID?: string;
  readonly accessibilityLabel?: string;
};

/** The default labels of icons that are buttons, for screen readers. */
const labels: { readonly [name in IconName]?: PlainTextKey } = {
  Back: 'icon.back',
  Close: 'alert.button.close',
  CloseInCircle: 'common.clear',
  Delete: 'common.clear',
  Map: 'icon.map',
  Search: 'icon.search',
  SearchBordered: 'icon.search',
  ShareBordered: 'icon.share',
  FavoriteUntick: 'icon.add_favorite',
  Heart: 'icon.add_favorite',
  FavoriteTick: 'icon.remove_favorite',
  HeartTick: 'icon.remove_favorite',
};

/** The texts of titles that are drawn as pictures. */
const titles: { readonly [name in IconName]?: PlainTextKey } = {
  WelcomeTextEn: 'icon.welcome',
  WelcomeTextVi: 'icon.welcome',
  ZorbinIntro: 'icon.zorbin',
  LocationPermissionTextEn: 'icon.location_question',
  LocationPermissionTextVi: 'icon.location_question',
  NotificationPermissionTextEn: 'icon.notification_promise',
  NotificationPermissionTextVi: 'icon.notification_promise',
};

/** `<Icon name="Close" fill={ColorPalette.GREY_900} onPress={close} />`, 16 by 16 unless sized. */
export function Icon({
  onPress,
  disabled,
  noPadding,
  hitSlop = noPadding ? undefined : 1,
  containerStyle,
  testID,
  accessibilityLabel,
  ...drawing
}: IconProps) {
  const title = drawing.name && titles[drawing.name];
  const ownLabel = title ?? (onPress && drawing.name && labels[drawing.name]);
  const label = accessibilityLabel ?? (ownLabel && translate(ownLabel));
  const body = (
    <View
      testID={testID}
      accessible={title && true}
      role={title && 'heading'}
      accessibilityLabel={label}
      // Phones leave out views that only arrange others, and their labels with them.
      collapsable={!label}
      style={onPress ? undefined : containerStyle}
    >
      <Drawing {...drawing} />
    </View>
  );
  if (!onPress) return body;
  return (
    <Touchable disabled={disabled} hitSlop={hitSlop} onPress={onPress} style={[!noPadding && styles.padding, containerStyle]}>
      {body}
    </Touchable>
  );
}

function Drawing({ name, uri, width = 16, height = 16, fill, isRepeated, ...others }: DrawingProps) {
  const drawing = useIcon(name);
  // Drawn as a picture, so that scripts in a foreign file never run.
  if (uri) return <Image source={uri} contentFit="contain" style={{ width, height }} />;
  // A name can come from storage or the service, so it may be unknown.
  if (!drawing) return null;
  const shape = fill ? cloneElement(drawing.shape, { fill }) : drawing.shape;
  const frame = { viewBox: drawing.viewBox, width, height, fill: ColorPalette.GREY_900 };
  if (isRepeated) {
    return (
      <Stamp name={`${name} ${width} ${height} ${fill}`} {...frame}>
        {shape}
      </Stamp>
    );
  }
  return (
    <Svg aria-hidden {...frame} {...others}>
      {shape}
    </Svg>
  );
}

const styles = StyleSheet.create({
  // At the edge of the screen a focus ring outside the button would be cut off.
  padding: { paddingTop: 15, paddingBottom: 13, paddingHorizontal: 13, outlineOffset: -6 },
});
