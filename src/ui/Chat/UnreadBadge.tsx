import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { openChatLine } from '@/store/chat/actions';
import { useDispatch } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { UnreadCount } from './UnreadCount';

/** The number of unread messages, on a button that opens the conversation. */
export function UnreadBadge({ channelId }: { readonly channelId: string }) {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(openChatLine()), [dispatch]);
  return (
    <View style={styles.corner}>
      <UnreadCount channelId={channelId} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: -6, right: -6, pointerEvents: 'none' },
});
