import { CouponBoxRow } from '@/ui/Coupon/CouponBoxRow';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import type { Hub } from '@/ui/VizaRir/hub';
import { openCouponBox } from '@/ui/VizaRir/openCouponBox';

/** A button to the saved coupons, shown once all of the month are saved. */
export function VizaRirCouponBoxEntry(hub: Hub) {
  const { receivedRewardCount, totalReward } = hub.event;
  if (!hub.isVip || receivedRewardCount !== totalReward) return null;
  return (
    <>
      <CouponBoxRow count={receivedRewardCount} onPress={() => openCouponBox(hub)} />
      <SectionSeparator />
    </>
  );
}
