import type { Animated } from 'react-native';
import type { VipEvent } from '@/model/loyalty/promotionEvent';

/** The data that all sections of the hub need. */
export type Hub = {
  readonly event: VipEvent;
  /** This month's orders have made the customer a VIP. */
  readonly isVip: boolean;
  readonly scrollY: Animated.Value;
};

export const hasSavedAll = ({ availableRewardCount }: VipEvent) => availableRewardCount === 0;
