import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { PointDirection } from '@/model/loyalty/loyalty';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyPointHistory, getMoreLoyaltyPointHistory } from '@/store/loyalty/actions';
import { selectLoyaltyPointHistory } from '@/store/loyalty/pointHistory';
import { emptyList } from '@/store/pagedList';
import { EmptyView } from '@/ui/commons/EmptyView';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { Screen } from '@/ui/commons/Screen';
import { TabPager } from '@/ui/commons/TabPager';
import { ColorPalette } from '@/ui/commons/theme';
import { CoinTransaction } from './CoinTransaction';

const directions = ['add', 'redeem'] as const;

export function CoinHistory() {
  const dispatch = useDispatch();
  const [shown, setShown] = useState<PointDirection>('add');
  useEffect(() => void dispatch(getLoyaltyPointHistory.request(shown)), [dispatch, shown]);
  return (
    <Screen title={translate('loyalty.coin_history')}>
      <TabPager
        color={ColorPalette.MINT_500}
        lineHeight={4}
        onChange={(index) => setShown(directions[index] ?? 'add')}
        tabs={[
          { title: translate('loyalty.received'), page: <Transactions direction="add" /> },
          { title: translate('loyalty.used'), page: <Transactions direction="redeem" /> },
        ]}
      />
    </Screen>
  );
}

function Transactions({ direction }: { readonly direction: PointDirection }) {
  const dispatch = useDispatch();
  const history = useSelector(selectLoyaltyPointHistory);
  // The store holds only one half of the history at a time.
  const list = history.asked?.question === direction ? history : emptyList;
  return (
    <PagedFlatList
      list={list}
      load={() => dispatch(getLoyaltyPointHistory.request(direction))}
      getMore={getMoreLoyaltyPointHistory.request}
      data={list.items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <CoinTransaction transaction={item} />}
      canPull
      style={styles.ground}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        direction === 'add' ? (
          <EmptyView imageUri="img_cat_tear" titleKey="empty.title.point_received" textKey="empty.text.point_received" />
        ) : (
          <EmptyView imageUri="img_cat_tear" titleKey="empty.title.point_used" textKey="empty.text.point_used" />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  content: { gap: 8, paddingTop: 8 },
});
