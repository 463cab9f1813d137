import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type ThirdPartyVoucher, toCoupon } from '@/model/coupon/voucher';
import { isAppDeeplink } from '@/navigation/links';
import { NavigationService } from '@/navigation/NavigationService';
import { openPartner } from '@/platform/device/partners';
import { getUserThirdPartyVouchers } from '@/store/coupon/actions';
import { selectThirdPartyVouchers } from '@/store/coupon/couponBoxScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { CouponCard } from '@/ui/Coupon/CouponCard';
import { ErrorView } from '@/ui/commons/ErrorView';
import { bottomSpace } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CouponBoxEmptyView } from './CouponBoxEmptyView';

/** Vouchers of other companies, for use outside the app. */
export function ThirdPartyVoucherList() {
  const dispatch = useDispatch();
  const { data, error } = useSelector(selectThirdPartyVouchers);
  if (error) return <ErrorView error={error} onPress={() => dispatch(getUserThirdPartyVouchers.request())} />;
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }, index) => `coupon-${id}-${index}`}
      renderItem={({ item }) => <CouponCard coupon={toCoupon(item)} onOpen={() => open(item)} onUse={() => use(item)} />}
      ListHeaderComponent={data && data.length > 0 ? <Header /> : <View style={styles.gap} />}
      ListEmptyComponent={data ? <CouponBoxEmptyView /> : null}
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
}

const open = (voucher: ThirdPartyVoucher) => NavigationService.navigate('CouponDetail', { voucher, isStack: true, from: 'CouponBox' });

/** Opens the voucher's page. Many vouchers have none: then the details open, which show the code. */
function use(voucher: ThirdPartyVoucher) {
  const link = voucher.metadata?.voucherLink;
  if (!link) open(voucher);
  else if (isAppDeeplink(link)) NavigationService.openUrl(link);
  else void openPartner(link);
}

const Header = () => (
  <View MINT_50 style={styles.header}>
    <Text body1Reg GREY_800 style={styles.words}>
      {translate('coupon_box.you_can_use_these_coupons')}
    </Text>
    <Picture name="third_party_coupon_cat" width={100} height={70} style={styles.cat} />
  </View>
);

const styles = StyleSheet.create({
  list: { backgroundColor: ColorPalette.GREY_100 },
  content: { flexGrow: 1, paddingBottom: 32 + bottomSpace },
  gap: { height: 32 },
  header: { minHeight: 64, justifyContent: 'center', marginBottom: 30, paddingVertical: 12, paddingLeft: 16, paddingRight: 124 },
  words: { flexShrink: 1 },
  cat: { position: 'absolute', right: 12, bottom: -18 },
});
