import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { selectIsChatEnabled } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { ConversationHistoryList } from '@/ui/Chat/history/ConversationHistoryList';
import { Screen } from '@/ui/commons/Screen';
import { TabPager } from '@/ui/commons/TabPager';
import { InboxNotificationList } from './list/InboxNotificationList';

/** Messages from ZORBIN and, where rider chat is switched on, the customer's conversations. */
export function InboxScreen() {
  const isFocused = useIsFocused();
  const isChatEnabled = useSelector(selectIsChatEnabled);
  return (
    <Screen title={translate('title.inbox')} hasLine={false}>
      {isChatEnabled ? <InboxTabs isFocused={isFocused} /> : <InboxNotificationList isInFront={isFocused} />}
    </Screen>
  );
}

function InboxTabs({ isFocused }: { readonly isFocused: boolean }) {
  const [index, setIndex] = useState(0);
  return (
    <TabPager
      onChange={setIndex}
      tabs={[
        { title: translate('inbox.notifications'), page: <InboxNotificationList isInFront={isFocused && index === 0} /> },
        { title: translate('inbox.messages'), page: <ConversationHistoryList isInFront={isFocused && index === 1} /> },
      ]}
    />
  );
}
