import { NavigationService } from '@/navigation/NavigationService';
import { selectUnderWayCount } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';

/** Whether orders or parcels are under way that a shortcut can lead to. */
export const useIsUnderWay = () => useSelector(selectUnderWayCount) > 0 && NavigationService.canOpen('OngoingOrderHistoryContainer');
