import type { Animated } from 'react-native';
import type { VipEvent } from '@/model/loyalty/promotionEvent';

/** What every section of the hub goes by. */
export type Hub = {
  readonly event: VipEvent;
  /** The orders of this month have made the customer one. */
  readonly isVip: boolean;
  readonly scrollY: Animated.Value;
};

export const hasSavedAll = ({ availableRewardCount }: VipEvent) => availableRewardCount === 0;
