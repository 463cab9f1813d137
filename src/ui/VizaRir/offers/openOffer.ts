import { toCoupon, type VizaRirCoupon, type VizaRirOptions } from '@/model/coupon/vizaRir';
import { NavigationService } from '@/navigation/NavigationService';
import { type Hub, hasSavedAll } from '@/ui/VizaRir/hub';

type Known = Pick<VizaRirOptions, 'isClaimed' | 'isCouponOutStock' | 'showMerchantListButton'>;

/** Opens the details of a deal, where it can be saved. */
export function openOffer(item: VizaRirCoupon, { event, isVip }: Hub, known: Known) {
  const { id: eventId, totalReward, availableRewardCount } = event;
  NavigationService.navigate('CouponDetail', {
    coupon: toCoupon(item),
    isStack: true,
    hiddenStatusbar: false,
    showButton: false,
    vizaRirOptions: { ...known, isMaxCoupon: hasSavedAll(event), isVizaRir: isVip, eventId, totalReward, availableRewardCount },
  });
}
