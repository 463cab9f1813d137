import { type Ref, useDeferredValue, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MenuGroup } from '@/model/merchant/menu';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { Icon } from '@/ui/commons/Icon';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { StatusBarHeight } from '@/ui/commons/layout';
import { follow } from '@/ui/commons/motion';
import { outOfReach } from '@/ui/commons/outOfReach';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';
import { BAR_HEIGHT, COLLAPSE_DISTANCE } from '@/ui/Merchant/layout';
import { FavoriteHeart } from './FavoriteHeart';
import { type CategoryBarRef, MerchantCategoryBar } from './MerchantCategoryBar';
import { useIsCollapsed } from './useIsCollapsed';

type Props = {
  readonly ref: Ref<CategoryBarRef>;
  readonly scrollY: Animated.Value;
  readonly merchant: MerchantRecord;
  readonly groups: readonly MenuGroup[];
  /** Whether all groups can be shown at once. */
  readonly canExpand: boolean;
  readonly onBack: () => void;
  readonly onSearch: () => void;
  readonly onPressCategory: (index: number) => void;
};

/** Stays at the top once the merchant's picture has scrolled away: with "back", the search and the groups of the menu. */
export function MerchantStickyBar({ ref, scrollY, merchant, groups, canExpand, onBack, onSearch, onPressCategory }: Props) {
  const isTouchable = useIsCollapsed(scrollY);
  const [isExpanded, setIsExpanded] = useState(false);
  // The bar isn't visible at first, so the menu is drawn before it.
  const isReady = useDeferredValue(true, false);

  useStepBack(isExpanded, () => {
    setIsExpanded(false);
    return true;
  });

  function collapseThen(act: () => void) {
    setIsExpanded(false);
    act();
  }

  if (!isReady) return null;
  const opacity = follow(scrollY, [0, COLLAPSE_DISTANCE], [0, 1]);
  return (
    <Animated.View {...outOfReach(!isTouchable)} style={[styles.layer, isExpanded && styles.whole, !isTouchable && styles.untouchable, { opacity }]}>
      {isExpanded && <View style={[StyleSheet.absoluteFill, styles.dim]} />}
      <View WHITE style={styles.bar}>
        <LeaveButton onPress={onBack} />
        <Touchable GREY_100 testID="search_field" hitSlop={2} onPress={() => collapseThen(onSearch)} style={styles.search}>
          <Icon name="Search" width={17} height={17} fill={ColorPalette.GREY_500} />
          <Text title4Reg GREY_500 numberOfLines={1} style={styles.words}>
            {translate('search_in', { name: merchant.name })}
          </Text>
        </Touchable>
        <FavoriteHeart merchant={merchant} name="FavoriteUntick" favoriteName="FavoriteTick" fill={ColorPalette.BLACK} />
      </View>
      <MerchantCategoryBar
        ref={ref}
        groups={groups}
        isExpanded={isExpanded}
        onExpand={canExpand ? setIsExpanded : null}
        onPressCategory={(index) => collapseThen(() => onPressCategory(index))}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, top: 0, zIndex: 1, pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  whole: { bottom: 0 },
  dim: { backgroundColor: 'rgba(20, 22, 25, 0.32)', pointerEvents: 'none' },
  bar: { height: StatusBarHeight + BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingTop: StatusBarHeight },
  search: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
  },
  words: { flexShrink: 1 },
});
