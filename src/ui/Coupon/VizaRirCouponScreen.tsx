import { translate } from '@/i18n/translate';
import { Screen } from '@/ui/commons/Screen';
import { TabPager } from '@/ui/commons/TabPager';
import { ColorPalette } from '@/ui/commons/theme';
import { HistoryCouponBox } from './vip/HistoryCouponBox';
import { VizaRirCouponBox } from './vip/VizaRirCouponBox';

/** The coupons that a customer has saved as a VIP. */
export const VizaRirCouponScreen = () => (
  <Screen title={translate('vip.vizarir_coupon_box')}>
    <TabPager
      color={ColorPalette.GREY_950}
      lineHeight={4}
      tabs={[
        { title: translate('vip.zobrin_coupon_tab'), page: <VizaRirCouponBox /> },
        { title: translate('vip.partner_coupon_tab'), page: <HistoryCouponBox /> },
      ]}
    />
  </Screen>
);
