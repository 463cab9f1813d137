import { NavigationService } from '@/navigation/NavigationService';
import type { Hub } from './hub';

export const openCouponBox = ({ event, isVip }: Pick<Hub, 'event' | 'isVip'>) =>
  NavigationService.navigate('VizaRirCoupon', { eventId: event.id, isVip });
