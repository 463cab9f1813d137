import { selectIsUnderWay } from '@/store/account/auth';
import { selectNewInboxItemCount } from '@/store/app/contentCard';
import { selectHasUnreadChats } from '@/store/chat/unreadChats';
import { useSelector } from '@/store/hooks';
import { useIsTurnOnCardDue } from '@/ui/Inbox/list/useIsTurnOnCardDue';

/** The badges on the icons of home's bar. */
export function useBadges() {
  const newItems = useSelector(selectNewInboxItemCount);
  const hasMessages = useSelector(selectHasUnreadChats);
  const isTurnOnCardDue = useIsTurnOnCardDue();
  return {
    inboxBadge: newItems > 0 || hasMessages || isTurnOnCardDue,
    hamburgerBadge: useSelector(selectIsUnderWay),
  };
}
