import { type Ref, useImperativeHandle, useRef } from 'react';
import type { Animated } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { IMerchantDishTypes } from '@/model/merchant/menu';
import { NavigationService } from '@/navigation/NavigationService';
import { useDishesGroupBy, useMerchantLayoutType, useMerchantType } from '@/store/merchant/merchantState';
import { bottomSpace } from '@/ui/commons/layout';
import { LongList } from '@/ui/commons/list/LongList';
import type { LongListRef } from '@/ui/commons/list/longListProps';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { MerchantDishRow } from '@/ui/Merchant/dish/MerchantDishRow';
import { nothingOrdered, type OrderedDishes } from '@/ui/Merchant/dish/orderedDishes';
import { MerchantProfile } from '@/ui/Merchant/header/MerchantProfile';
import { BAR_HEIGHT, COLLAPSE_DISTANCE, HEADER_TOP, STICKY_HEIGHT } from '@/ui/Merchant/layout';
import { MerchantHorizontalDishGroup } from './MerchantHorizontalDishGroup';
import { MerchantMenuSection } from './MerchantMenuSection';
import { MerchantRecommendedDishes } from './MerchantRecommendedDishes';
import { MerchantSectionTitle } from './MerchantSectionTitle';
import { createMenuRows, estimateHeight, findTitleRow, getMenuRowKey, type MenuRow } from './menuRows';

export type MenuListRef = { readonly scrollToGroup: (index: number) => void };

type Props = {
  readonly ref: Ref<MenuListRef>;
  readonly merchantId: string;
  readonly orderedDishes?: OrderedDishes;
  readonly scrollY: Animated.Value;
  /** Leaves space for the basket's bar at the end of the menu. */
  readonly cartToastHeight?: number;
  readonly isRefreshing: boolean;
  readonly onRefresh: () => void;
  readonly onPressItem?: (dish: DishRecord) => void;
  readonly onPressOverview: (groupIndex: number) => void;
  /** Called with the group in the middle of the screen. */
  readonly onChangeSectionVisibility: (groupIndex: number) => void;
};

/** The merchant's header, with the whole menu below. */
export function MerchantMenuList({
  ref,
  merchantId,
  orderedDishes = nothingOrdered,
  scrollY,
  cartToastHeight = bottomSpace,
  isRefreshing,
  onRefresh,
  onPressItem,
  onPressOverview,
  onChangeSectionVisibility,
}: Props) {
  const groups = useDishesGroupBy(merchantId);
  const type = useMerchantType(merchantId);
  const layoutType = useMerchantLayoutType(merchantId);
  const rows = createMenuRows({ groups, type, layoutType });

  const list = useRef<LongListRef>(null);
  const scrollToGroup = (index: number) => list.current?.scrollToRow(findTitleRow(rows, index), STICKY_HEIGHT);
  useImperativeHandle(ref, () => ({ scrollToGroup }));

  const seeAll = (index: number) => NavigationService.navigate('MerchantDishSectionItemList', { merchantId, index });

  function reportGroup(first: number, last: number) {
    const row = rows[Math.floor((first + last) / 2)];
    if (row && 'group' in row) onChangeSectionVisibility(row.group.index);
  }

  function renderRow(row: MenuRow) {
    switch (row.viewType) {
      case 'HEADER':
        return <MerchantProfile merchantId={merchantId} />;
      case 'MENU_SECTION':
        return <MerchantMenuSection groups={groups} onMenuItemPress={onPressOverview} />;
      case 'SECTION_TITLE': {
        const { title, iconUrl, index, type: groupType } = row.group;
        const isRecommended = groupType === IMerchantDishTypes.recommended;
        return (
          <MerchantSectionTitle
            title={title}
            iconUrl={iconUrl}
            index={index}
            isRecommended={isRecommended}
            layoutType={layoutType}
            onPressSeeAll={seeAll}
          />
        );
      }
      case 'DISH_RECOMMENDED':
        return <MerchantRecommendedDishes items={row.dishes} orderedDishes={orderedDishes} onPressItem={onPressItem} />;
      case 'DISH_HORIZONTAL_GROUP':
        return <MerchantHorizontalDishGroup group={row.group} orderedDishes={orderedDishes} onPressItem={onPressItem} onPressSeeAll={seeAll} />;
      case 'DISH_ROW':
        return <MerchantDishRow item={row.dish} isLast={row.isLast} selectedQuantity={orderedDishes.get(row.dish.id)} onPressItem={onPressItem} />;
    }
  }

  return (
    <LongList
      ref={list}
      rows={rows}
      getKey={getMenuRowKey}
      getType={({ viewType }) => viewType}
      estimateSize={estimateHeight}
      renderRow={renderRow}
      scrollY={scrollY}
      scrollYLimit={COLLAPSE_DISTANCE}
      onRowsInView={reportGroup}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} progressViewOffset={STICKY_HEIGHT - BAR_HEIGHT} />}
      contentContainerStyle={{ paddingTop: HEADER_TOP, paddingBottom: cartToastHeight }}
    />
  );
}
