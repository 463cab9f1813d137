import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type Conversation, getMessagePreviewTime } from '@/model/chat/conversation';
import { selectChannel, selectIsArchived, selectPreview, selectRiderName } from '@/store/chat/channels';
import { useSelector } from '@/store/hooks';
import { ArchivedTag } from '@/ui/Chat/ArchivedTag';
import { RiderAvatar } from '@/ui/Chat/RiderAvatar';
import { UnreadCount } from '@/ui/Chat/UnreadCount';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useNow } from '@/ui/commons/useNow';
import { View } from '@/ui/commons/View';

type Props = { readonly conversation: Conversation; readonly onPress: (channelId: string) => void };

/** A conversation in a list: the rider, the order, and the last message or who is typing. */
export function ConversationHistoryItem({ conversation: { id, merchant, lastMessage }, onPress }: Props) {
  const now = useNow();
  const channel = useSelector((state) => selectChannel(state, id));
  const name = useSelector((state) => selectRiderName(state, id));
  const isArchived = useSelector((state) => selectIsArchived(state, id));
  const preview = useSelector((state) => selectPreview(state, id)) || translate('inbox.no_messages_yet');
  const faded = isArchived && styles.faded;
  return (
    <DataTouchable data={id} onPress={onPress} style={styles.row}>
      <RiderAvatar size={42} containerStyle={faded} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text title3Med GREY_950 numberOfLines={1} style={[styles.long, faded]}>
            {name}
          </Text>
          <Text caption2Reg GREY_500 style={faded}>
            {getMessagePreviewTime(channel?.lastMessage?.createdAt ?? lastMessage?.updatedAt, now)}
          </Text>
        </View>
        {merchant?.name ? (
          <View style={styles.line}>
            <Icon name="Merchant" width={14} height={14} fill={isArchived ? ColorPalette.GREY_400 : ColorPalette.MINT_400} />
            <Text captionReg GREY_700 numberOfLines={1} style={styles.long}>
              {merchant.name}
            </Text>
          </View>
        ) : null}
        <View style={styles.line}>
          <Text captionReg GREY_600 numberOfLines={1} style={[styles.long, faded]}>
            {preview}
          </Text>
          {isArchived ? <ArchivedTag /> : <UnreadCount channelId={id} />}
        </View>
      </View>
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_200,
  },
  words: { flex: 1, gap: 4 },
  line: { minHeight: 18, flexDirection: 'row', alignItems: 'center', gap: 6 },
  long: { flex: 1 },
  faded: { opacity: 0.5 },
});
