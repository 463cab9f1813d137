import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { ColorPalette } from './theme';

const sizes = {
  tiny: { width: 48, height: 10 },
  small: { width: 64, height: 13 },
  large: { width: 144, height: 30 },
} as const;

type Props = {
  readonly type?: keyof typeof sizes;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly placeholderHidden?: boolean;
  /** The picture that is loading, and what is drawn over it. They cover the logo completely. */
  readonly children?: ReactNode;
};

/** The grey logo, shown while a picture loads. */
export function LogoPlaceholder({ type = 'large', containerStyle, placeholderHidden, children }: Props) {
  const { width, height } = sizes[type];
  return (
    <View style={[styles.container, containerStyle]}>
      {!placeholderHidden && (
        <Icon
          name="Logo"
          width="100%"
          height="100%"
          fill={ColorPalette.GREY_300}
          containerStyle={[styles.logo, { width, aspectRatio: width / height }]}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  // Small enough for the round frame of an icon.
  logo: { maxWidth: '72%' },
});
