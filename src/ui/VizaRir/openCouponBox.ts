import { NavigationService } from '@/navigation/NavigationService';
import type { Hub } from './hub';

/** Where the saved coupons are. */
export const openCouponBox = ({ event, isVip }: Pick<Hub, 'event' | 'isVip'>) =>
  NavigationService.navigate('VizaRirCoupon', { eventId: event.id, isVip });
