import type { ReactNode } from 'react';
import { Animated, StatusBar, type StatusBarStyle, type StyleProp, StyleSheet, type TextStyle, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceInitialWidth } from './layout';
import { extractTestProps } from './testProps';
import { ColorPalette, DSTypography } from './theme';
import { View } from './View';

type Props = Omit<ViewProps, 'style'> & {
  readonly titleText?: string;
  readonly titleStyle?: Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  /** Replaces the text. */
  readonly title?: ReactNode;
  /** One element, or a list of them side by side. */
  readonly leftButton?: ReactNode;
  readonly rightButton?: ReactNode;
  readonly showBottomBorder?: boolean;
  readonly bottomBorderStyle?: StyleProp<ViewStyle>;
  readonly transparent?: boolean;
  /** The background colour of the bar. */
  readonly tintColor?: string;
  /** The phone's status bar above; `hidden` leaves no space for it. */
  readonly statusBar?: { readonly hidden?: boolean; readonly tintColor?: string; readonly style?: StatusBarStyle };
  readonly containerStyle?: StyleProp<ViewStyle>;
};

/** The top bar of a screen. */
export function CustomNavigationBar({
  titleText,
  titleStyle,
  title,
  leftButton,
  rightButton,
  showBottomBorder = false,
  bottomBorderStyle,
  transparent = false,
  tintColor = ColorPalette.WHITE,
  statusBar = {},
  containerStyle,
  testID,
  ...properties
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View {...properties} style={[{ backgroundColor: transparent ? ColorPalette.TRANSPARENT : tintColor }, containerStyle]}>
      {statusBar.style && <StatusBar barStyle={statusBar.style} />}
      {!statusBar.hidden && <View style={{ height: top, backgroundColor: statusBar.tintColor }} />}
      <View style={[styles.row, showBottomBorder && styles.border, bottomBorderStyle]}>
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          {title ??
            (titleText ? (
              <Animated.Text
                {...extractTestProps({ testID })}
                role="heading"
                numberOfLines={1}
                allowFontScaling={false}
                style={[styles.title, titleStyle, { maxWidth: getTitleWidth(leftButton, rightButton) }]}
              >
                {titleText}
              </Animated.Text>
            ) : null)}
        </View>
        <View style={styles.buttons}>{leftButton}</View>
        <View style={styles.buttons}>{rightButton}</View>
      </View>
    </View>
  );
}

/** The title is centred, so the wider side limits it on both sides. */
function getTitleWidth(...sides: ReactNode[]) {
  const count = Math.max(...sides.map((buttons) => (Array.isArray(buttons) ? buttons.length : 1)));
  return count > 1 ? DeviceInitialWidth - 88 * count : '75%';
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  border: { borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  middle: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  // Icons have more space above than below, so the title is moved to align with them.
  title: { ...DSTypography.title3Med, color: ColorPalette.BLACK, marginHorizontal: 8, marginTop: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
});
