import { Fragment } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { StatusBarHeight } from '@/ui/commons/layout';
import { follow } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

const links = [
  { route: 'CoinHistory', title: 'loyalty.coin_history' },
  { route: 'TierBenefits', title: 'loyalty.exclusive_perks' },
] as const;

/** Links to more information about coins and tiers. They are hidden as soon as the page scrolls. */
export function WalletLinks({ scrollY }: { readonly scrollY: Animated.Value }) {
  const opacity = follow(scrollY, [0, 10], [1, 0]);
  const translateY = follow(scrollY, [0, 10, 100], [0, 0, -300]);
  return (
    <Animated.View style={[styles.row, { opacity, transform: [{ translateY }] }]}>
      {links.map(({ route, title }, index) => (
        <Fragment key={route}>
          {index > 0 && <View WHITE style={styles.divider} />}
          <Touchable hitSlop={12} onPress={() => NavigationService.navigate(route)}>
            <Text title4Med WHITE numberOfLines={1}>
              {translate(title)}
            </Text>
          </Touchable>
        </Fragment>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 191 + StatusBarHeight,
    left: 0,
    right: 0,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  divider: { width: 1, height: 34, opacity: 0.4 },
});
