import { NavigationService } from '@/navigation/NavigationService';
import { CouponBoxRow } from '@/ui/Coupon/CouponBoxRow';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { View } from '@/ui/commons/View';

type Props = {
  readonly couponSection?: { readonly count?: number };
  readonly data?: { readonly count?: number; readonly separatorHidden?: boolean };
};

/** Opens the customer's coupons. */
export const CouponBoxSection = ({ couponSection, data }: Props) => (
  <View>
    {!data?.separatorHidden && <SectionSeparator />}
    <CouponBoxRow testID="coupon_section" count={(couponSection ?? data)?.count ?? 0} onPress={() => NavigationService.navigate('CouponBox')} />
  </View>
);
