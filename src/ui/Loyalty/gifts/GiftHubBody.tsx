import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { showModal } from '@/platform/messages/actionSheet';
import { selectCity } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { getCategories, getMoreRewards, getRewards } from '@/store/loyalty/actions';
import { selectRewards, useAfterClaims } from '@/store/loyalty/giftHubState';
import { selectLoyaltyTotalPointActive } from '@/store/loyalty/loyalty';
import { EmptyView } from '@/ui/commons/EmptyView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { usePages } from '@/ui/commons/list/usePages';
import { trackScroll } from '@/ui/commons/motion';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { openGift } from '@/ui/Loyalty/rewards/openGift';
import { RewardClaimModal } from '@/ui/Loyalty/rewards/RewardClaimModal';
import { GiftCard } from './GiftCard';
import { GiftHubCategoryTabs } from './GiftHubCategoryTabs';
import { FOOTER_HEIGHT, GiftHubFooter } from './GiftHubFooter';
import { BAR_HEIGHT, CARD_WIDTH, GAP, HEADER_HEIGHT } from './layout';

const AnimatedList = Animated.createAnimatedComponent(FlatList<GiftHubReward>);

/** The gifts of one or all categories, on a white sheet that scrolls over the tier. */
export function GiftHubBody({ scrollY }: { readonly scrollY: Animated.Value }) {
  const dispatch = useDispatch();
  const [category, setCategory] = useState<string | null>(null);
  const list = useSelector(selectRewards);
  const balance = useSelector(selectLoyaltyTotalPointActive);
  const city = useSelector(selectCity);
  const load = () => void dispatch(getRewards.request(category));
  const retry = () => {
    load();
    dispatch(getCategories.request());
  };
  const columns = Math.max(2, Math.floor((useWindowDimensions().width - GAP) / (CARD_WIDTH + GAP)));
  const { end, onEndNear } = usePages({ list, load, getMore: getMoreRewards.request });
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads for each category and each city.
  useEffect(load, [category, city]);

  return (
    <AnimatedList
      // The list can't change the number of its columns.
      key={columns}
      data={useAfterClaims(list.items)}
      numColumns={columns}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <GiftCard reward={item} balance={balance} onPress={openGift} onClaim={openClaim} />}
      columnWrapperStyle={styles.row}
      ListHeaderComponent={
        <View WHITE style={styles.top}>
          <GiftHubCategoryTabs selected={category} onSelect={setCategory} />
        </View>
      }
      ListEmptyComponent={
        <View WHITE style={styles.state}>
          {city === 'common' ? (
            <AddressWanted titleKey="empty.title.merchant_list" />
          ) : (
            <LoadingErrorContainer isLoading={list.isLoading} error={list.error} onPress={retry}>
              {!list.isLoading && <EmptyView imageUri="img_no_coupon" titleKey="gifthub.coupon_empty" textKey="gifthub.coupon_empty_description" />}
            </LoadingErrorContainer>
          )}
        </View>
      }
      ListFooterComponent={
        <View WHITE>
          {list.items.length > 0 && end}
          <GiftHubFooter hasGifts={list.items.length > 0} />
        </View>
      }
      onEndReached={onEndNear}
      // Measured from the last row, not from the text below it.
      onEndReachedThreshold={0.4 + FOOTER_HEIGHT / DeviceInitialHeight}
      showsVerticalScrollIndicator={false}
      {...trackScroll(scrollY)}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const openClaim = (reward: GiftHubReward) => showModal(<RewardClaimModal reward={reward} />, { hiddenBottomSafeArea: true });

const styles = StyleSheet.create({
  list: { flex: 1, marginTop: BAR_HEIGHT },
  content: { paddingTop: HEADER_HEIGHT },
  // Each part of the sheet reaches a point under the next one: otherwise browsers show what is behind them as a thin line.
  top: { minHeight: 73, marginBottom: -1, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  row: { gap: GAP, marginBottom: -1, paddingHorizontal: GAP, paddingBottom: 25, backgroundColor: ColorPalette.WHITE },
  state: { height: 401, marginBottom: -1 },
});
