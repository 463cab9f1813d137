import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type ChatMessage, getMessageKind, isGrouped } from '@/model/chat/message';
import { selectChatUserId } from '@/store/chat/channels';
import type { MessageRow } from '@/store/chat/messages';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { GroupChannelMessageOutgoingStatus } from './GroupChannelMessageOutgoingStatus';
import { MessageContainer } from './MessageContainer';
import { MessageFile } from './MessageFile';
import { MessageImage } from './MessageImage';
import { MessageUnknown } from './MessageUnknown';
import { MessageUser } from './MessageUser';
import { MessageVideo } from './MessageVideo';
import { usePressMessage } from './usePressMessage';

type Props = {
  readonly channelId: string;
  readonly row: MessageRow;
  readonly older?: ChatMessage;
  readonly newer?: ChatMessage;
  /** It has come while the conversation was open. */
  readonly isNews: boolean;
};

/** One message, with its side, its group and its state. */
export const MessageRenderer = memo(function MessageRenderer({ channelId, row: { message, state }, older, newer, isNews }: Props) {
  const userId = useSelector(selectChatUserId);
  const press = usePressMessage(channelId, message, state);
  const kind = getMessageKind(message);
  if (kind === 'admin') {
    return (
      <Text captionReg GREY_500 style={styles.admin}>
        {message.text}
      </Text>
    );
  }

  const isOwnMessage = ({ sender }: ChatMessage) => sender?.userId === userId;
  const isOwn = state !== undefined || isOwnMessage(message);
  const name = isOwn ? translate('group_order.you') : message.sender?.nickname || translate('chat.no_name');
  const Content = contents[kind];
  return (
    <MessageContainer
      message={message}
      isOwn={isOwn}
      isNews={isNews}
      isApart={older !== undefined && isOwnMessage(older) !== isOwn}
      isGroupedWithOlder={isGrouped(older, message)}
      isGroupedWithNewer={isGrouped(message, newer)}
      isMedia={kind === 'file.image' || kind === 'file.video'}
      onPress={press}
      status={isOwn && <GroupChannelMessageOutgoingStatus channelId={channelId} message={message} state={state} isLastMessage={!newer} />}
    >
      <Content key={message.id} message={message} isSent={!state} author={`${name}:`} />
    </MessageContainer>
  );
});

const contents = {
  user: MessageUser,
  file: MessageFile,
  'file.audio': MessageFile,
  'file.image': MessageImage,
  'file.video': MessageVideo,
  unknown: MessageUnknown,
};

const styles = StyleSheet.create({
  admin: { marginVertical: 8, marginHorizontal: 32, textAlign: 'center' },
});
