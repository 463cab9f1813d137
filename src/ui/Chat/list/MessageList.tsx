import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getMessageKind } from '@/model/chat/message';
import { getOlderMessages } from '@/store/chat/actions';
import { selectChatUserId, selectTypingName } from '@/store/chat/channels';
import { type MessageRow, selectMessageRows, selectMessages } from '@/store/chat/messages';
import { useDispatch, useSelector } from '@/store/hooks';
import { MessageRenderer } from '@/ui/Chat/message/MessageRenderer';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { ChatScroller } from './ChatScroller';
import type { ChatScrollerRef } from './chatScrollerProps';
import { NewestButton } from './NewestButton';

/** The messages of a conversation. New ones scroll into view if they are the customer's, or if the customer is at the end of the list. */
export function MessageList({ channelId }: { readonly channelId: string }) {
  const scroller = useRef<ChatScrollerRef>(null);
  const rows = useDeferredValue(useSelector((state) => selectMessageRows(state, channelId)));
  const userId = useSelector(selectChatUserId);
  const typingName = useSelector((state) => selectTypingName(state, channelId));
  /** The newest message at the moment when the customer scrolled up. */
  const [lastSeen, setLastSeen] = useState<string>();
  const older = useOlderMessages(channelId);

  const newest = rows.at(-1);
  const [newestAtFirst] = useState(newest?.message.createdAt ?? 0);
  const { id = '', sender, text = translate('inbox.new_message') } = newest?.message ?? {};
  useLiveText(sender && sender.userId !== userId ? `${sender.nickname ?? ''}: ${text}` : '', id);
  const newestDrawn = useRef<string>(undefined);
  useEffect(() => {
    const known = rows.findIndex(({ message }) => message.id === newestDrawn.current);
    newestDrawn.current = rows.at(-1)?.message.id;
    // The customer's message may already be sent, and answered, when it is first drawn.
    const isOwn = ({ message, state }: MessageRow) => state !== undefined || message.sender?.userId === userId;
    if (known >= 0 && rows.slice(known + 1).some(isOwn)) scroller.current?.scrollToNewest();
  }, [rows, userId]);

  const isAtNewest = lastSeen === undefined;
  const seen = rows.findIndex(({ message }) => message.id === lastSeen);
  // If the last seen message was deleted, it isn't known which ones are new.
  const missed = seen < 0 ? [] : rows.slice(seen + 1);
  return (
    <View style={styles.area}>
      <ChatScroller
        ref={scroller}
        rows={rows}
        getKey={getKey}
        getType={getType}
        renderRow={(row, older, newer) => (
          <MessageRenderer
            channelId={channelId}
            row={row}
            older={older?.message}
            newer={newer?.message}
            isNews={row.message.createdAt > newestAtFirst}
          />
        )}
        head={older.head}
        foot={
          isAtNewest && typingName !== undefined ? (
            <Text captionReg GREY_500 style={styles.typing}>
              {translate('inbox.typing', { name: typingName })}
            </Text>
          ) : null
        }
        onNearOldest={older.load}
        onNewestChange={(isInSight) => setLastSeen(isInSight ? undefined : newest?.message.id)}
      />
      {!isAtNewest && (
        <NewestButton
          newCount={missed.filter(({ message }) => message.sender && message.sender.userId !== userId).length}
          onPress={() => scroller.current?.scrollToNewest()}
        />
      )}
    </View>
  );
}

const getKey = ({ message }: MessageRow) => message.id;
const getType = ({ message }: MessageRow) => getMessageKind(message);

/** Loads older messages page by page. If that fails, the customer can try again. */
function useOlderMessages(channelId: string) {
  const dispatch = useDispatch();
  const { items, hasOlder, isLoadingOlder, olderError } = useSelector((state) => selectMessages(state, channelId));
  const before = items?.[0]?.id;
  const ask = () => {
    if (before && hasOlder && !isLoadingOlder) dispatch(getOlderMessages.request({ channelId, before }));
  };
  return {
    load: () => {
      if (!olderError) ask();
    },
    head: hasOlder ? (
      <View style={styles.head}>
        {olderError ? <OutlinedButton text={translate('retry_button')} onPress={ask} /> : <ActivityIndicator color={ColorPalette.GREY_400} />}
      </View>
    ) : null,
  };
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  typing: { marginTop: 4, marginLeft: 36 },
  head: { height: 64, alignItems: 'center', justifyContent: 'center' },
});
