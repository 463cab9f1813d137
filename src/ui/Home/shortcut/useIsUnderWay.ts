import { NavigationService } from '@/navigation/NavigationService';
import { selectUnderWayCount } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';

/** Whether to show the shortcut to ongoing orders and parcels. */
export const useIsUnderWay = () => useSelector(selectUnderWayCount) > 0 && NavigationService.canOpen('OngoingOrderHistoryContainer');
