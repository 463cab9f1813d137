import { selectCanTurnOnNotifications } from '@/store/app/appScreen';
import { selectRemoveTurnOnNotificationTime } from '@/store/app/contentCard';
import { useSelector } from '@/store/hooks';
import { useNow } from '@/ui/commons/useNow';
import { TIME_WEEK_IN_MS } from '@/utils/time';

/** The card that asks to turn notifications on comes back a week after it was closed, as long as they are off. */
export function useIsTurnOnCardDue() {
  const now = useNow().getTime();
  const closedAt = useSelector(selectRemoveTurnOnNotificationTime);
  return useSelector(selectCanTurnOnNotifications) && now - closedAt >= TIME_WEEK_IN_MS;
}
