import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { ChatMessage } from '@/model/chat/message';
import { selectDeliveryState } from '@/store/chat/channels';
import type { SendingState } from '@/store/chat/outbox';
import { useSelector } from '@/store/hooks';
import { AlertText } from '@/ui/commons/AlertText';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly channelId: string;
  readonly message: ChatMessage;
  /** Set for a message that isn't sent yet. */
  readonly state?: SendingState;
  readonly isLastMessage: boolean;
};

/** Whether a message was sent, delivered or read. Of the sent messages only the newest shows it. */
export function GroupChannelMessageOutgoingStatus({ channelId, message, state, isLastMessage }: Props) {
  if (state === 'PENDING') return <ActivityIndicator size={16} color={ColorPalette.MINT_400} style={styles.spinner} />;
  if (state) {
    return (
      <View style={styles.line}>
        <Icon name="SendFailed" fill={ColorPalette.RED_700} />
        <AlertText caption2Reg RED_700 text={translate('inbox.send_failed')} />
      </View>
    );
  }
  return isLastMessage ? <DeliveryState channelId={channelId} message={message} /> : null;
}

function DeliveryState({ channelId, message: { createdAt } }: Pick<Props, 'channelId' | 'message'>) {
  const state = useSelector((all) => selectDeliveryState(all, channelId, createdAt));
  if (state === 'UNDELIVERED') return <Icon name="Check" fill={ColorPalette.GREY_400} containerStyle={styles.line} />;
  const isRead = state === 'READ';
  return (
    <View style={styles.line}>
      <Icon name="DoneAll" fill={isRead ? ColorPalette.MINT_300 : ColorPalette.GREY_400} />
      <Text caption2Reg GREY_500>
        {translate(isRead ? 'inbox.read' : 'inbox.sent')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 2 },
  spinner: { marginTop: 2 },
});
