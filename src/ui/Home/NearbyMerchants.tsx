import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Coordinates } from '@/model/coordinates';
import { useIsLoggedIn } from '@/store/account/auth';
import { requestNewArea } from '@/store/app/actions';
import { useIsServiceAvailable } from '@/store/app/appScreen';
import { useDispatch } from '@/store/hooks';
import { getNearbyMerchants } from '@/store/merchant/actions';
import { useNearbyMerchants } from '@/store/merchant/nearbyMerchants';
import { DividerLine } from '@/ui/commons/DividerLine';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import { LongList } from '@/ui/commons/list/LongList';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import { AddressWanted } from './AddressWanted';

/** Who delivers to a place, or that nobody does. */
export function NearbyMerchants({ position }: { readonly position: Coordinates }) {
  const dispatch = useDispatch();
  const isServed = useIsServiceAvailable();
  const isLoggedIn = useIsLoggedIn();
  const { question, merchants, nextPage, isLoading, error } = useNearbyMerchants();
  const isEmpty = merchants.length === 0;
  const load = (page: number) => void dispatch(getNearbyMerchants.request({ position, page }));

  /** The launch has mostly asked already. */
  const hasJustCome = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a session that ends takes its questions along, and home asks anew.
  useEffect(() => {
    const isAsked = hasJustCome.current && question?.position === position;
    hasJustCome.current = false;
    if (!isAsked) load(1);
  }, [position, isLoggedIn]);

  return (
    <HomeLoadingView
      isLoading={isEmpty && (isLoading || question?.position !== position)}
      error={isEmpty ? error : null}
      onErrorPress={() => load(1)}
      locationAvailable={{
        isNotLocationAvailable: isEmpty && !isServed,
        address: { lat: position.latitude, lng: position.longitude },
        requestNewArea: (lat, lng) => dispatch(requestNewArea.request({ lat, lng })),
      }}
    >
      {isEmpty ? (
        <AddressWanted titleKey="empty.title.no_merchant_nearby" />
      ) : (
        <LongList
          rows={[null, ...merchants]}
          getKey={(row) => row?.id ?? 'title'}
          getType={(row) => (row ? 'merchant' : 'title')}
          estimateSize={(row) => (row ? 121 : 70)}
          renderRow={(row) =>
            row ? (
              <View>
                {row !== merchants[0] && <DividerLine type="separator" />}
                <MerchantListItem data={row} index={merchants.indexOf(row)} isSponsored={row.isSponsored} />
              </View>
            ) : (
              <ListTitle />
            )
          }
          onRowsInView={(_, last) => last >= merchants.length - 2 && nextPage && !isLoading && load(nextPage)}
          contentContainerStyle={styles.list}
        />
      )}
    </HomeLoadingView>
  );
}

const ListTitle = () => (
  <View style={styles.title}>
    <Text title2Bold GREY_950 role="heading">
      {translate('main_list_title')}
    </Text>
    <Text body1Reg GREY_600>
      {translate('main_recommend_text')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  list: { paddingBottom: 32 },
  title: { gap: 2, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 4 },
});
