import { StyleSheet } from 'react-native';
import { selectChannel } from '@/store/chat/channels';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** How many messages of a conversation wait to be read; nothing when there are none. */
export function UnreadCount({ channelId }: { readonly channelId: string }) {
  const count = useSelector((state) => selectChannel(state, channelId)?.unreadCount) ?? 0;
  if (count === 0) return null;
  return (
    <View ORANGE_900 style={styles.badge}>
      <Text tagline WHITE>
        {count > 9 ? '9+' : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { minWidth: 18, height: 18, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, borderRadius: 9 },
});
