import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/i18n/translate';
import type { VizaRirOptions } from '@/model/coupon/vizaRir';
import { showToast } from '@/platform/messages/toast';
import { bottomSpace } from '@/ui/commons/layout';

/** Explains once why an offer can't be saved. */
export function useVipNotice(options: VizaRirOptions | undefined) {
  const tell = useEffectEvent(() => {
    const text = options && findObstacle(options);
    if (text) showToast(text, 5000, { toastContainer: { bottom: options.isVizaRir ? 100 : 24 + bottomSpace } });
  });
  useEffect(() => tell(), []);
}

function findObstacle({ isVizaRir, history, isMaxCoupon, totalReward = 0, isCouponOutStock, isClaimed }: VizaRirOptions) {
  if (!isVizaRir && !history) return translate('vip.is_non_best_kiv_message');
  if (isMaxCoupon && !history) return translate('vip.user_max_coupon_message', { limit: totalReward });
  if (isCouponOutStock) return translate('vip.coupon_sold_out_message');
  return isClaimed ? translate('vip.coupon_saved_already_message') : undefined;
}
