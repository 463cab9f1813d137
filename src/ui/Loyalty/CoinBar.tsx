import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { follow } from '@/ui/commons/motion';
import { ColorPalette } from '@/ui/commons/theme';
import { CoinAmount } from '@/ui/Loyalty/CoinAmount';

type Props = { readonly coins: string; readonly scrollY: Animated.Value; readonly rightButton: ReactNode };

/** Over a page that begins with the customer's coins: it shows them once those have scrolled away. */
export function CoinBar({ coins, scrollY, rightButton }: Props) {
  const opacity = follow(scrollY, [120, 220], [0, 1]);
  return (
    <CustomNavigationBar
      transparent
      title={
        <Animated.View style={[styles.pill, { opacity, width: 32 + 11 * coins.length }]}>
          <CoinAmount isBalance amount={coins} />
        </Animated.View>
      }
      leftButton={<LeaveButton fill={ColorPalette.WHITE} />}
      rightButton={rightButton}
      containerStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  pill: {
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: ColorPalette.BLACK_BACKGROUND_TRANSPARENT_24,
  },
});
