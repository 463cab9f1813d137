import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ChatMessage } from '@/model/chat/message';
import { RiderAvatar } from '@/ui/Chat/RiderAvatar';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';

type Props = {
  readonly message: ChatMessage;
  readonly isOwn: boolean;
  /** Browsers read it out when it appears. */
  readonly isNews: boolean;
  /** The message before is from the other person. */
  readonly isApart: boolean;
  readonly isGroupedWithOlder: boolean;
  readonly isGroupedWithNewer: boolean;
  /** The content is a picture or video, which fills the bubble. */
  readonly isMedia: boolean;
  readonly onPress?: () => void;
  readonly status: ReactNode;
  readonly children: ReactNode;
};

/** The bubble: on the left, grey with the sender's picture; on the right, mint. Of a group, the oldest message has the picture, the newest the time. */
export function MessageContainer({
  message,
  isOwn,
  isNews,
  isApart,
  isGroupedWithOlder,
  isGroupedWithNewer,
  isMedia,
  onPress,
  status,
  children,
}: Props) {
  const bubble = [styles.bubble, isOwn ? styles.own : styles.other, isMedia && styles.media];
  const content = (
    <>
      {children}
      {!isGroupedWithNewer && (
        <Text caption2Reg GREY_500 style={isMedia ? styles.timeBelowMedia : isOwn && styles.timeBeside}>
          {getFormattedDateString(message.createdAt, 'HH:mm')}
        </Text>
      )}
    </>
  );
  if (isOwn) {
    // A message that wasn't sent says in its status that a press sends it again.
    return (
      <PressArea onPress={onPress} style={[styles.right, isApart && styles.apart]}>
        <View style={bubble}>{content}</View>
        {status}
      </PressArea>
    );
  }
  return (
    <View role={isNews ? 'alert' : undefined} style={[styles.left, isApart && styles.apart]}>
      {isGroupedWithOlder ? <View style={styles.noFace} /> : <RiderAvatar url={message.sender?.profileUrl} size={28} containerStyle={styles.face} />}
      <PressArea onPress={onPress} style={bubble}>
        {content}
      </PressArea>
    </View>
  );
}

type PressAreaProps = { readonly onPress?: () => void; readonly style: StyleProp<ViewStyle>; readonly children: ReactNode };

/** Most of the messages can't be pressed, and plain views are faster. */
const PressArea = ({ onPress, style, children }: PressAreaProps) =>
  onPress ? (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [style, pressed && styles.pressed]}>
      {children}
    </Pressable>
  ) : (
    <View style={style}>{children}</View>
  );

const styles = StyleSheet.create({
  left: { flexDirection: 'row', marginVertical: 2 },
  right: { alignSelf: 'flex-end', alignItems: 'flex-end', marginVertical: 2 },
  apart: { marginTop: 12 },
  face: { marginRight: 8 },
  noFace: { width: 36 },
  bubble: { flexShrink: 1, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 10 },
  media: { flexDirection: 'column', paddingHorizontal: 4, paddingVertical: 4 },
  own: { flexDirection: 'row', alignItems: 'flex-end', backgroundColor: ColorPalette.MINT_50 },
  other: { alignItems: 'flex-start', backgroundColor: ColorPalette.GREY_100 },
  pressed: { opacity: 0.8 },
  timeBeside: { marginLeft: 8 },
  timeBelowMedia: { marginTop: 2, marginHorizontal: 4 },
});
