import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { setStatusBarStyle } from '@/platform/screen/statusBar';
import { CustomNavigationBar } from './CustomNavigationBar';
import { LeaveButton } from './LeaveButton';
import { follow } from './motion';
import { ColorPalette } from './theme';
import { useScrollOffset } from './useScrollOffset';
import { View } from './View';

type Props = {
  readonly title: string;
  readonly leave?: 'Back' | 'Close';
  readonly scrollY: Animated.Value;
  /** The scroll position at which the picture is hidden. */
  readonly edge: number;
  /** The picture is dark, so the icons on it are white. */
  readonly isOnDark?: boolean;
};

/** A transparent bar on a picture, which gets a background once the picture has scrolled away. */
export function FadingBar({ title, leave, scrollY, edge, isOnDark = false }: Props) {
  const [isSolid, setIsSolid] = useState(false);
  useScrollOffset(scrollY, (offset) => setIsSolid(offset >= edge));
  const isLight = isOnDark && !isSolid;
  useEffect(() => {
    if (isOnDark) setStatusBarStyle(isLight);
  }, [isOnDark, isLight]);

  const opacity = follow(scrollY, [edge, edge + 32], [0, 1]);
  return (
    <View style={styles.layer}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity }]} />
      <CustomNavigationBar
        transparent
        titleText={title}
        titleStyle={{ opacity }}
        leftButton={<LeaveButton name={leave} fill={isLight ? ColorPalette.WHITE : ColorPalette.BLACK} />}
        containerStyle={styles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  ground: { backgroundColor: ColorPalette.WHITE, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200, pointerEvents: 'none' },
  bar: { pointerEvents: 'box-none' },
});
