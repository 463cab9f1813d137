import { useRef } from 'react';
import { Animated, type View as NativeView, StyleSheet } from 'react-native';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon, type IconProps } from '@/ui/commons/Icon';
import { follow } from '@/ui/commons/motion';
import { outOfReach } from '@/ui/commons/outOfReach';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { COLLAPSE_DISTANCE } from '@/ui/Merchant/layout';
import { FavoriteGuide } from './FavoriteGuide';
import { FavoriteHeart } from './FavoriteHeart';
import { useIsCollapsed } from './useIsCollapsed';

type Props = {
  /** The scroll position of the menu: further down, the fixed bar replaces this one. */
  readonly scrollY: Animated.Value;
  readonly merchant: MerchantRecord;
  readonly onBack: () => void;
  readonly onSearch: () => void;
  readonly onShare?: () => void;
};

/** The buttons on the merchant's picture. */
export function MerchantTopBar({ scrollY, merchant, onBack, onSearch, onShare }: Props) {
  const heart = useRef<NativeView>(null);
  const isCollapsed = useIsCollapsed(scrollY);
  const opacity = follow(scrollY, [0, COLLAPSE_DISTANCE / 2], [1, 0]);
  return (
    <Animated.View {...outOfReach(isCollapsed)} style={[styles.bar, { opacity }]}>
      <CustomNavigationBar
        transparent
        containerStyle={styles.row}
        leftButton={<RoundButton name="Back" width={16} height={16} testID="nav_back" onPress={onBack} />}
        rightButton={[
          <RoundButton key="search" name="SearchBordered" width={22} height={22} testID="button_search" onPress={onSearch} />,
          <View key="favorite" ref={heart} collapsable={false}>
            <FavoriteHeart {...roundButton} merchant={merchant} name="Heart" favoriteName="HeartTick" />
          </View>,
          onShare && <RoundButton key="share" name="ShareBordered" width={22} height={22} testID="button_share" onPress={onShare} />,
        ]}
      />
      <FavoriteGuide heart={heart} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, top: 0, zIndex: 1, pointerEvents: 'box-none' },
  row: { paddingHorizontal: 10, pointerEvents: 'box-none' },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 6,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});

const roundButton = { fill: ColorPalette.WHITE, noPadding: true, hitSlop: 6, containerStyle: styles.button } as const;
const RoundButton = (icon: IconProps) => <Icon {...roundButton} {...icon} />;
