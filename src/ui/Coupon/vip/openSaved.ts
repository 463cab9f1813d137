import { getOfferId, toCoupon, type VizaRirCoupon } from '@/model/coupon/vizaRir';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';

const isPartner = ({ type }: VizaRirCoupon) => type === 'PARTNER';

/** A partner's code is used outside the app, so the detail screen shows it. */
const getOptions = (item: VizaRirCoupon, eventId: string) => (isPartner(item) ? { eventId, history: true, showPartnerCode: true } : undefined);

export function openSaved(item: VizaRirCoupon, eventId: string) {
  const { name, code = '', expiredAt } = item;
  const coupon = { id: getOfferId(item), name, code, expiredAt };
  NavigationService.navigate('CouponDetail', { coupon, isStack: true, vizaRirOptions: getOptions(item, eventId) });
}

export function spendSaved(item: VizaRirCoupon, eventId: string) {
  const coupon = toCoupon(item);
  if (isPartner(item)) {
    const { code, ...others } = coupon;
    NavigationService.navigate('CouponDetail', { coupon, isStack: true, vizaRirOptions: getOptions(item, eventId) });
    // Left out for analytics, because anyone with a partner's code can spend it.
    sendEvent('Select Partner VizaRirCouponBox Coupon', others);
  } else {
    NavigationService.navigate('MerchantListByCoupon', { coupon });
    sendEvent('Select ZR VizaRirCouponBox Coupon', coupon);
  }
}
