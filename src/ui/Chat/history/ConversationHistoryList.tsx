import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ChatStatus } from '@/model/chat/conversation';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUserId } from '@/store/account/auth';
import { getConversations, openChatLine } from '@/store/chat/actions';
import { selectConversations } from '@/store/chat/conversations';
import { useDispatch, useSelector } from '@/store/hooks';
import { EmptyView } from '@/ui/commons/EmptyView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { bottomSpace } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { usePullToRefresh } from '@/ui/commons/usePullToRefresh';
import { ConversationHistoryItem } from './ConversationHistoryItem';

/** The customer's conversations with riders. They are read anew whenever the list comes to the front. */
export function ConversationHistoryList({ isInFront }: { readonly isInFront: boolean }) {
  const dispatch = useDispatch();
  const { data, isLoading, error } = useSelector(selectConversations);
  const userId = useSelector(selectUserId);
  const load = () => void dispatch(getConversations.request());
  const failure = userId ? error : CommonError.SESSION_ENDED;
  const pull = usePullToRefresh(isLoading, load, data ? error : null);

  useEffect(() => {
    if (isInFront && userId) dispatch(getConversations.request());
  }, [dispatch, isInFront, userId]);

  // With an open connection new messages show at once.
  const isActive = data?.some(({ status }) => status === ChatStatus.ACTIVE);
  useEffect(() => {
    if (isInFront && isActive) dispatch(openChatLine());
  }, [dispatch, isInFront, isActive]);

  const open = (channelId: string) => {
    sendEvent('Open Chat', { fromScreen: 'ChatHistoryScreen' });
    NavigationService.navigate('ChatScreen', { channelId });
  };
  return (
    <LoadingErrorContainer isLoading={!data && !failure} error={data ? null : failure} onPress={load}>
      <FlatList
        data={data}
        keyExtractor={({ id }) => `conversation-item-${id}`}
        renderItem={({ item }) => <ConversationHistoryItem conversation={item} onPress={open} />}
        ListEmptyComponent={
          data && (
            <EmptyView
              imageUri="img_inbox_empty"
              titleKey="inbox.its_a_bit_empty_now"
              textKey="inbox.message_between_you_and_zorbin_rider"
              style={styles.empty}
            />
          )
        }
        refreshControl={<RefreshControl {...pull} />}
        contentContainerStyle={styles.content}
      />
    </LoadingErrorContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: bottomSpace },
  empty: { marginTop: 16 },
});
