import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { openChatLine } from '@/store/chat/actions';
import { useDispatch } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { UnreadCount } from './UnreadCount';

/** Lies on the button that leads to a conversation, and listens for its messages. */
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
