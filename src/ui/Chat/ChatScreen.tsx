import { getConversation, getMessages } from '@/store/chat/actions';
import { selectIsArchived } from '@/store/chat/channels';
import { selectConversationError } from '@/store/chat/conversations';
import { selectMessages } from '@/store/chat/messages';
import { useDispatch, useSelector } from '@/store/hooks';
import { Screen } from '@/ui/commons/Screen';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { ChatHeader } from './ChatHeader';
import { ArchivedNotice } from './input/ArchivedNotice';
import { ChatInput } from './input/ChatInput';
import { MessageList } from './list/MessageList';
import { useChatVisit } from './useChatVisit';

/** The conversation with the rider of an order. A press on the notification of another conversation shows that one here. */
export function ChatScreen() {
  const { channelId } = useRouteParams<'ChatScreen'>();
  return <ChatChannelView key={channelId} channelId={channelId} />;
}

function ChatChannelView({ channelId }: { readonly channelId: string }) {
  const dispatch = useDispatch();
  const { items, error } = useSelector((state) => selectMessages(state, channelId));
  const conversationError = useSelector((state) => selectConversationError(state, channelId));
  const isArchived = useSelector((state) => selectIsArchived(state, channelId));
  const load = useLoadOnOpen(() => {
    dispatch(getConversation.request(channelId));
    dispatch(getMessages.request(channelId));
  });
  useChatVisit(channelId);

  const failure = items ? null : (conversationError ?? error);
  return (
    <Screen bar={<ChatHeader channelId={channelId} />} isLoading={!items && !failure} error={failure} onRetry={load}>
      {items && (
        <>
          <MessageList channelId={channelId} />
          {isArchived ? <ArchivedNotice /> : <ChatInput channelId={channelId} />}
        </>
      )}
    </Screen>
  );
}
