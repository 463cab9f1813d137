import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type MemberBill, ownFirst } from '@/model/groupOrder/groupCart';
import { selectUserId } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { FlatList, type FlatListRef } from '@/ui/commons/list/FlatList';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { GroupOrderBillCard } from './GroupOrderBillCard';

/** How much each member of a group order has to pay. */
export function GroupOrderSplitBillScreen() {
  const { details } = useRouteParams<'GroupOrderSplitBill'>();
  const userId = useSelector(selectUserId);
  const list = useRef<FlatListRef<MemberBill>>(null);
  return (
    <Screen title={translate('group_order.split_bill.title')}>
      <FlatList
        ref={list}
        data={ownFirst(details, userId)}
        keyExtractor={({ id, userId }) => id ?? userId}
        renderItem={({ item, index }) => (
          <GroupOrderBillCard
            bill={item}
            isYou={item.userId === userId}
            onOpen={() => list.current?.scrollToIndex({ index, animated: true, viewPosition: 0 })}
          />
        )}
        // Cards have different heights, so a card that isn't drawn yet is found by the average height.
        onScrollToIndexFailed={({ averageItemLength, index }) => list.current?.scrollToOffset({ offset: averageItemLength * index })}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: ColorPalette.GREY_100 },
  content: { gap: 12, padding: 16 },
});
