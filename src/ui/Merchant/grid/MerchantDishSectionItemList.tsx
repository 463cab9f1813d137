import { type ReactElement, useDeferredValue, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { getMenu } from '@/model/merchant/menu';
import { NavigationService } from '@/navigation/NavigationService';
import { showDishDetail } from '@/store/basket/actions';
import { selectQuantityPerItem } from '@/store/basket/merchantBasket';
import { useDispatch, useSelector } from '@/store/hooks';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { bottomSpace } from '@/ui/commons/layout';
import { LongList } from '@/ui/commons/list/LongList';
import { follow } from '@/ui/commons/motion';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { DishGridItem } from '@/ui/Merchant/dish/DishGridItem';
import { createGridRows, type GridRow, getGridRowKey, markInHouseDiscounts } from './gridRows';

const GAP = 12;
/** The scroll position at which the bar shows the title. */
const TITLE_SHOWN_AT = 200;

type Props = {
  readonly merchantId: string;
  /** The group's position in the merchant's menu. */
  readonly groupIndex?: number;
  /** Dishes that aren't part of a menu, or whose menu hasn't loaded yet. */
  readonly group?: { readonly title: string; readonly data: readonly DishRecord[] };
  readonly isKessaMarket?: boolean;
  readonly hideNav?: boolean;
  /** Replaces the title at the top of the list. */
  readonly header?: ReactElement;
};

/** All dishes of one group, two in a row. */
export function MerchantDishSectionItemList({ merchantId, groupIndex = -1, group, isKessaMarket, hideNav, header }: Props) {
  const { width } = useWindowDimensions();
  const cardWidth = Math.round((width - 3 * GAP) / 2);
  const merchant = useMerchantInfo(merchantId);
  const orderedDishes = useDeferredValue(useSelector((state) => selectQuantityPerItem(state, merchantId)));
  const { title = '', data = [] } = (merchant && getMenu(merchant).groups[groupIndex]) ?? group ?? {};
  const dishes = isKessaMarket ? markInHouseDiscounts(data, merchant?.discounts) : data;
  const [scrollY] = useState(() => new Animated.Value(0));
  const dispatch = useDispatch();
  const showDish = (item: DishRecord) => void dispatch(showDishDetail({ merchantId, dishId: item.id, item, isBasket: false, isKessaMarket }));
  const openLink = ({ link = '' }: DishRecord) => NavigationService.openUrl(link);

  const renderRow = (row: GridRow) =>
    row === 'TITLE' ? (
      (header ?? <Title text={title} />)
    ) : (
      <View style={styles.line}>
        {row.map((dish) => (
          <DishGridItem
            key={dish.id}
            item={dish}
            width={cardWidth}
            type="MEDIUM"
            selectedQuantity={orderedDishes.get(dish.id)}
            onPressItem={dish.openByLink && dish.link ? openLink : showDish}
          />
        ))}
      </View>
    );

  const list = dishes.length > 0 && (
    <LongList
      rows={createGridRows(dishes)}
      getKey={getGridRowKey}
      getType={(row) => (row === 'TITLE' ? row : 'DISHES')}
      estimateSize={(row) => (row === 'TITLE' ? 60 : cardWidth + 106)}
      renderRow={renderRow}
      scrollY={scrollY}
      scrollYLimit={TITLE_SHOWN_AT}
      contentContainerStyle={styles.list}
    />
  );
  if (hideNav) return list;
  const opacity = follow(scrollY, [0, TITLE_SHOWN_AT], [0, 1]);
  return (
    <Screen bar={<CustomNavigationBar titleText={title} titleStyle={{ opacity }} leftButton={<LeaveButton />} showBottomBorder />}>{list}</Screen>
  );
}

const Title = ({ text }: { readonly text: string }) => (
  <Text title1Bold GREY_950 role="heading" numberOfLines={3} style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  list: { paddingBottom: bottomSpace + 24 },
  title: { paddingHorizontal: GAP, paddingVertical: 14 },
  line: { flexDirection: 'row', gap: GAP, paddingHorizontal: GAP, paddingBottom: 24 },
});
