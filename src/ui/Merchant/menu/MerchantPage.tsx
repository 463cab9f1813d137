import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { getMenu } from '@/model/merchant/menu';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { outOfReach } from '@/ui/commons/outOfReach';
import { View } from '@/ui/commons/View';
import type { OrderedDishes } from '@/ui/Merchant/dish/orderedDishes';
import type { CategoryBarRef } from './MerchantCategoryBar';
import { MerchantCover } from './MerchantCover';
import { type MenuListRef, MerchantMenuList } from './MerchantMenuList';
import { MerchantStickyBar } from './MerchantStickyBar';
import { MerchantTopBar } from './MerchantTopBar';
import { hasOverview } from './menuRows';
import { shareMerchant } from './shareMerchant';

/** In milliseconds: when the page scrolls to the group for which it was opened, when the bar selects the group, and when it follows the menu again. */
const FIRST_JUMP = 600;
const BAR_FOLLOWS = 320;
const JUMP_ENDS = 1500;

type Props = {
  readonly merchant: MerchantRecord;
  /** The search is open above the page. */
  readonly isCovered: boolean;
  readonly firstGroup?: number;
  readonly orderedDishes?: OrderedDishes;
  readonly cartToastHeight?: number;
  readonly isRefreshing: boolean;
  readonly onRefresh: () => void;
  readonly showSearch: () => void;
  readonly onPressItem?: (dish: DishRecord) => void;
};

/** A merchant with its menu. The bar with the groups follows the menu, and scrolls it. */
export function MerchantPage({ merchant, isCovered, firstGroup, showSearch, ...menu }: Props) {
  const { id, type, imageUrl, shareLink } = merchant;
  const { groups } = getMenu(merchant);
  const [scrollY] = useState(() => new Animated.Value(0));
  const list = useRef<MenuListRef>(null);
  const bar = useRef<CategoryBarRef>(null);
  /** Until this time the bar ignores the groups that the menu passes while it scrolls to the chosen one. */
  const jumpEnd = useRef(0);

  function scrollToGroup(index: number) {
    jumpEnd.current = Date.now() + JUMP_ENDS;
    list.current?.scrollToGroup(index);
    setTimeout(() => bar.current?.select(index), BAR_FOLLOWS);
  }
  const begin = useEffectEvent(() => firstGroup !== undefined && scrollToGroup(firstGroup));
  useEffect(() => {
    const timer = setTimeout(() => begin(), FIRST_JUMP);
    return () => clearTimeout(timer);
  }, []);

  function search() {
    sendEvent('Select Merchant Menu Search', { Type: type });
    showSearch();
  }
  function pressCategory(index: number, placement?: 'inside-list') {
    sendEvent('Select Merchant Menu Section', { index, Type: type, ...(placement && { placement }) });
    scrollToGroup(index);
  }
  function follow(index: number) {
    if (Date.now() > jumpEnd.current) bar.current?.select(index);
  }

  const actions = { merchant, onBack: NavigationService.back, onSearch: search };
  return (
    <View GREY_100 {...outOfReach(isCovered)} style={styles.page}>
      <MerchantCover uri={imageUrl} scrollY={scrollY} />
      <MerchantTopBar {...actions} scrollY={scrollY} onShare={shareLink ? () => shareMerchant(merchant) : undefined} />
      <MerchantStickyBar {...actions} ref={bar} scrollY={scrollY} groups={groups} canExpand={hasOverview(type)} onPressCategory={pressCategory} />
      <MerchantMenuList
        {...menu}
        ref={list}
        merchantId={id}
        scrollY={scrollY}
        onPressOverview={(index) => pressCategory(index, 'inside-list')}
        onChangeSectionVisibility={follow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
