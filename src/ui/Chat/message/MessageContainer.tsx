import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { ChatMessage } from '@/model/chat/message';
import { RiderAvatar } from '@/ui/Chat/RiderAvatar';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';

type Props = {
  readonly message: ChatMessage;
  readonly isOwn: boolean;
  readonly isGroupedWithOlder: boolean;
  readonly isGroupedWithNewer: boolean;
  /** A picture fills its bubble. */
  readonly isMedia: boolean;
  readonly onPress?: () => void;
  readonly status: ReactNode;
  readonly children: ReactNode;
};

/** The bubble: grey and beside a face at the left, mint at the right. Of a group the oldest has the face, the newest the time. */
export function MessageContainer({ message, isOwn, isGroupedWithOlder, isGroupedWithNewer, isMedia, onPress, status, children }: Props) {
  const time = isGroupedWithNewer ? null : (
    <Text caption2Reg GREY_500 style={isOwn ? styles.timeBeside : isMedia && styles.timeBelowMedia}>
      {getFormattedDateString(message.createdAt, 'HH:mm')}
    </Text>
  );
  const bubble = (
    <Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.bubble, isMedia && styles.media, isOwn ? styles.own : styles.other, pressed && styles.pressed]}
    >
      {children}
      {time}
    </Pressable>
  );
  if (isOwn) {
    return (
      <View style={styles.right}>
        {bubble}
        {status}
      </View>
    );
  }
  return (
    <View style={styles.left}>
      <View style={styles.face}>{!isGroupedWithOlder && <RiderAvatar url={message.sender?.profileUrl} size={28} />}</View>
      {bubble}
    </View>
  );
}

const styles = StyleSheet.create({
  left: { flexDirection: 'row', marginVertical: 2 },
  right: { alignItems: 'flex-end', marginVertical: 2 },
  face: { width: 28, marginRight: 8 },
  bubble: { flexShrink: 1, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 10 },
  media: { paddingHorizontal: 4, paddingVertical: 4 },
  own: { flexDirection: 'row', alignItems: 'flex-end', backgroundColor: ColorPalette.MINT_50 },
  other: { alignItems: 'flex-start', backgroundColor: ColorPalette.GREY_100 },
  pressed: { opacity: 0.8 },
  timeBeside: { marginLeft: 8 },
  timeBelowMedia: { marginTop: 2, marginLeft: 4 },
});
