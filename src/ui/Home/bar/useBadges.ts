import { PermissionStatus } from '@/model/app/permission';
import { selectIsUnderWay } from '@/store/account/auth';
import { selectNotificationPermission } from '@/store/app/appScreen';
import { selectNewInboxItemCount, selectRemoveTurnOnNotificationTime } from '@/store/app/contentCard';
import { selectHasUnreadChats } from '@/store/chat/unreadChats';
import { useSelector } from '@/store/hooks';
import { useNow } from '@/ui/commons/useNow';
import { TIME_WEEK_IN_MS } from '@/utils/time';

/** The badges on the icons of home's bar. */
export function useBadges() {
  const now = useNow().getTime();
  const newItems = useSelector(selectNewInboxItemCount);
  const closedAt = useSelector(selectRemoveTurnOnNotificationTime);
  const hasMessages = useSelector(selectHasUnreadChats);
  const isReminded = useSelector(selectNotificationPermission) !== PermissionStatus.AUTHORIZED && now - closedAt > TIME_WEEK_IN_MS;
  return {
    inboxBadge: newItems > 0 || hasMessages || isReminded,
    hamburgerBadge: useSelector(selectIsUnderWay),
  };
}
