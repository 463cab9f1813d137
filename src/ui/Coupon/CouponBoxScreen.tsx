import { useEffect } from 'react';
import { translate } from '@/i18n/translate';
import { selectIsLoggedIn } from '@/store/account/auth';
import { getCouponBox, getUserThirdPartyVouchers, resetCouponBox } from '@/store/coupon/actions';
import { selectCouponBox, selectThirdPartyVouchers } from '@/store/coupon/couponBoxScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { clearClaimedReward } from '@/store/loyalty/actions';
import { Screen } from '@/ui/commons/Screen';
import { TabPager } from '@/ui/commons/TabPager';
import { useAskAgain } from '@/ui/commons/useAskAgain';
import { useOnLeave, useOnOpen } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MyCoupons } from './box/MyCoupons';
import { ThirdPartyVoucherList } from './box/ThirdPartyVoucherList';

/** The customer's coupons, and vouchers of other companies. */
export function CouponBoxScreen() {
  const { initTabIndex = 0 } = useRouteParams<'CouponBox'>();
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { isLoading, error } = useSelector(selectCouponBox);
  const areVouchersLoading = useSelector(selectThirdPartyVouchers).isLoading;

  const load = () => {
    dispatch(getCouponBox.request());
    dispatch(getUserThirdPartyVouchers.request());
  };
  useOnOpen(() => dispatch(clearClaimedReward()));
  useOnLeave(() => dispatch(resetCouponBox()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads once for each customer.
  useEffect(load, [isLoggedIn]);
  useAskAgain(load);

  return (
    <Screen title={translate('title.couponBox')} isLoading={isLoading || areVouchersLoading} error={error} onRetry={load}>
      <TabPager
        initialIndex={Number(initTabIndex) === 1 ? 1 : 0}
        tabs={[
          { title: translate('coupon_box.zorbin_coupon'), page: <MyCoupons /> },
          { title: translate('coupon_box.partner_coupons'), page: <ThirdPartyVoucherList /> },
        ]}
      />
    </Screen>
  );
}
