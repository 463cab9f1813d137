import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useNativeDriver } from './motion';
import { ShrinkingText } from './ShrinkingText';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { ColorPalette } from './theme';
import { View } from './View';

type Props = Omit<TouchableProps, 'style'> & {
  /** The button's label; also its text, unless there are `children`. */
  readonly text: string;
  /** Reacts to presses even while it looks disabled. */
  readonly forceTouchable?: boolean;
  readonly isLoading?: boolean;
  /** Whether a text that is too long shrinks, instead of taking a second line. */
  readonly isOneLine?: boolean;
  readonly indicatorColor?: string;
  readonly disabledBackgroundColor?: string;
  readonly defaultBackgroundColor?: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly style?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
};

/** The main button of a screen. Its colour changes smoothly between disabled and enabled. */
export function AnimatedButton({
  text,
  disabled = false,
  forceTouchable = false,
  isLoading = false,
  isOneLine = false,
  indicatorColor = ColorPalette.WHITE,
  disabledBackgroundColor = ColorPalette.GREY_300,
  defaultBackgroundColor = ColorPalette.MINT_400,
  containerStyle,
  style,
  textStyle,
  children = text,
  ...properties
}: Props) {
  const [enabled] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(enabled, { toValue: disabled ? 0 : 1, duration: 160, useNativeDriver }).start();
  }, [enabled, disabled]);

  const Words = isOneLine ? ShrinkingText : Text;
  return (
    <Touchable
      accessibilityLabel={text}
      aria-busy={isLoading}
      activeOpacity={0.8}
      {...properties}
      disabled={disabled && !forceTouchable}
      style={[styles.button, { backgroundColor: disabledBackgroundColor }, containerStyle]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: defaultBackgroundColor, opacity: enabled }]} />
      <View style={[styles.content, style]}>
        {isLoading ? (
          <ActivityIndicator color={indicatorColor} style={styles.spinner} />
        ) : (
          <Words title3Med WHITE style={[styles.text, textStyle]}>
            {children}
          </Words>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 8, overflow: 'hidden' },
  content: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 25, paddingVertical: 14 },
  text: { textAlign: 'center' },
  spinner: { height: 22 },
});
