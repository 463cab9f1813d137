import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type PlainTextKey, translate } from '@/i18n/translate';
import type { Coupon } from '@/model/coupon/coupon';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUser } from '@/store/account/auth';
import { selectCouponBox } from '@/store/coupon/couponBoxScreen';
import { selectRewardCoupon } from '@/store/coupon/coupons';
import { useSelector } from '@/store/hooks';
import { CouponCard } from '@/ui/Coupon/CouponCard';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { CouponBoxEmptyView } from './CouponBoxEmptyView';
import { RewardCouponPlaceholder } from './RewardCouponPlaceholder';

/** How many of the customer's own coupons are shown before "show all". */
const FEW = 3;

type Row = { readonly key: string; readonly title?: PlainTextKey; readonly coupon?: Coupon; readonly isToggle?: boolean };

/** The customer's own coupons, then those for all customers. */
export function MyCoupons() {
  const [isOpen, setIsOpen] = useState(false);
  const { data } = useSelector(selectCouponBox);
  const isRewardOnItsWay = useSelector(selectRewardCoupon) !== null;
  if (!useSelector(selectUser)) return <LoginWanted />;

  const { myCoupons, offers } = data ?? { myCoupons: [], offers: [] };
  const toRows = (coupons: readonly Coupon[]): readonly Row[] => coupons.map((coupon) => ({ key: `${coupon.id}-${coupon.code}`, coupon }));
  const rows: readonly Row[] = [
    { key: 'mine', title: 'coupon_box.your_coupons' },
    ...(myCoupons.length > 0 ? toRows(isOpen ? myCoupons : myCoupons.slice(0, FEW)) : isRewardOnItsWay ? [] : [{ key: 'none of mine' }]),
    ...(myCoupons.length > FEW ? [{ key: 'toggle', isToggle: true }] : []),
    { key: 'offers', title: 'coupon_box.hot_deals_suggestion' },
    ...(offers.length > 0 ? toRows(offers) : [{ key: 'no offers' }]),
  ];

  function renderRow({ title, coupon, isToggle }: Row) {
    if (coupon) return <CouponCard coupon={coupon} onOpen={() => open(coupon)} onUse={() => findMerchants(coupon)} />;
    if (isToggle) return <Toggle isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />;
    if (!title) return <CouponBoxEmptyView />;
    return (
      <Text title2Bold GREY_950 role="heading" style={styles.title}>
        {translate(title)}
      </Text>
    );
  }

  return (
    <FlatList
      data={data ? rows : []}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={<RewardCouponPlaceholder />}
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
}

const open = (coupon: Coupon) => NavigationService.navigate('CouponDetail', { coupon, isStack: true, from: 'CouponBox' });

function findMerchants(coupon: Coupon) {
  NavigationService.navigate('MerchantListByCoupon', { coupon });
  sendEvent('Select CouponBox Coupon', coupon);
}

const Toggle = ({ isOpen, onPress }: { readonly isOpen: boolean; readonly onPress: () => void }) => (
  <Touchable hitSlop={2} onPress={onPress} aria-expanded={isOpen} style={styles.toggle}>
    <Text title4Med GREY_600>
      {translate(isOpen ? 'coupon_box.view_less' : 'coupon_box.view_all')}
    </Text>
    <Icon name={isOpen ? 'ChevronUp' : 'ChevronDown'} width={14} height={14} fill={ColorPalette.GREY_600} />
  </Touchable>
);

const LoginWanted = () => (
  <EmptyView
    imageUri="img_no_coupon"
    titleKey="empty.title.please_login"
    textKey="empty.text.please_login"
    buttonTextKey="empty.button.please_login"
    onPress={() => NavigationService.navigate('Login')}
  />
);

const styles = StyleSheet.create({
  list: { backgroundColor: ColorPalette.GREY_100 },
  content: { flexGrow: 1, paddingTop: 4, paddingBottom: 46 + bottomSpace },
  title: { marginTop: 16, marginBottom: 12, marginHorizontal: 16 },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6, paddingVertical: 12, paddingHorizontal: 16 },
});
