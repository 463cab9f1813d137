import { NavigationService } from '@/navigation/NavigationService';
import { useOngoingBookingCount, useOngoingOrderCount } from '@/store/account/auth';

/** Whether orders or parcels are under way that a shortcut can lead to. */
export const useIsUnderWay = () => useOngoingOrderCount() + useOngoingBookingCount() > 0 && NavigationService.canOpen('OngoingOrderHistoryContainer');
