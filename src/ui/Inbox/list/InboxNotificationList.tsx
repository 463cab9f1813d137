import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { openSettings } from '@/platform/device/permissions';
import { selectUserId } from '@/store/account/auth';
import { getContentCards, removeTurnOnNotificationBadge } from '@/store/app/actions';
import { selectContentCards } from '@/store/app/contentCard';
import { useDispatch, useSelector } from '@/store/hooks';
import { EmptyView } from '@/ui/commons/EmptyView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { bottomSpace } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { ColorPalette } from '@/ui/commons/theme';
import { usePullToRefresh } from '@/ui/commons/usePullToRefresh';
import { InboxCard } from './InboxCard';
import { TurnOnNotificationCard } from './TurnOnNotificationCard';
import { useIsTurnOnCardDue } from './useIsTurnOnCardDue';

/** Messages to the customer, the newest first. They are read anew whenever the list comes to the front. */
export function InboxNotificationList({ isInFront }: { readonly isInFront: boolean }) {
  const dispatch = useDispatch();
  const { contentsCards: items, isLoading, error } = useSelector(selectContentCards);
  const userId = useSelector(selectUserId);
  const isTurnOnCardDue = useIsTurnOnCardDue();
  const load = () => void dispatch(getContentCards.request());
  const hasItems = items !== null && items.length > 0;
  const pull = usePullToRefresh(isLoading, load, hasItems ? error : null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other messages.
  useEffect(() => {
    if (isInFront) dispatch(getContentCards.request());
  }, [dispatch, isInFront, userId]);

  return (
    <LoadingErrorContainer isLoading={!items && !error} error={hasItems ? null : error} onPress={load} containerStyle={styles.ground}>
      <FlatList
        data={items}
        keyExtractor={({ id }, index) => `content-${id}-${index}`}
        renderItem={({ item }) => <InboxCard item={item} onPress={(inboxItemId) => NavigationService.navigate('InboxItem', { inboxItemId })} />}
        ListHeaderComponent={
          isTurnOnCardDue ? (
            <TurnOnNotificationCard
              onPressRemoveTurnOnNotification={() => dispatch(removeTurnOnNotificationBadge(Date.now()))}
              onPressOpenSettings={() => void openSettings('notifications')}
            />
          ) : null
        }
        ListEmptyComponent={
          items && !isTurnOnCardDue ? <EmptyView imageUri="img_inbox_empty" titleKey="empty.title.inbox" textKey="empty.text.inbox" /> : null
        }
        refreshControl={<RefreshControl {...pull} />}
        contentContainerStyle={styles.content}
      />
    </LoadingErrorContainer>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  content: { flexGrow: 1, gap: 8, paddingTop: 8, paddingBottom: bottomSpace || 44 },
});
