import { useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { showModal } from '@/platform/messages/actionSheet';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectChannel } from '@/store/chat/channels';
import { useSelector } from '@/store/hooks';
import { OptionSheet } from '@/ui/commons/actionSheet/OptionSheet';
import { Icon } from '@/ui/commons/Icon';
import { TextInput } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { useBottomSpace } from '@/ui/commons/useBottomSpace';
import { View } from '@/ui/commons/View';
import { ChosenFile } from './ChosenFile';
import { type Choice, useChatMenuItems } from './useChatMenuItems';
import { useSendMessage } from './useSendMessage';
import { useTellTyping } from './useTellTyping';

/** The chat's own limit, in characters. */
const LONGEST_MESSAGE = 5000;

/** Where the customer writes, and chooses one photo or video to send with the next press. */
export function ChatInput({ channelId }: { readonly channelId: string }) {
  const [text, setText] = useState('');
  const [choice, setChoice] = useState<Choice>();
  const isMuted = useSelector((state) => selectChannel(state, channelId)?.isMuted) ?? false;
  const bottom = useBottomSpace();
  const menuItems = useChatMenuItems(setChoice);
  const send = useSendMessage(channelId);
  const tellTyping = useTellTyping(channelId);
  const hasText = text.trim() !== '';
  const isPreparing = choice !== undefined && !choice.file;

  const change = (next: string) => {
    setText(next);
    tellTyping(next !== '');
  };
  const sendAll = () => {
    if (hasText) {
      send({ text });
      sendEvent('Send Text Message', { from: 'ChatScreen' });
      change('');
    }
    if (choice?.file) {
      send({ file: choice.file });
      sendEvent('Send Media Message', { from: 'ChatScreen', type: choice.file.type });
      setChoice(undefined);
    }
  };

  return (
    <View WHITE style={[styles.area, { paddingBottom: 8 + bottom }]}>
      <View style={styles.row}>
        <Icon
          name="Attachment"
          width={32}
          height={32}
          noPadding
          hitSlop={6}
          accessibilityLabel={translate('chat.attach')}
          disabled={isMuted}
          containerStyle={isMuted && styles.disabled}
          onPress={() => showModal(<OptionSheet options={menuItems} />, { hiddenNavigationBar: true })}
        />
        <TextInput
          title3Reg
          GREY_950
          multiline
          disableFullscreenUI
          editable={!isMuted}
          value={text}
          onChangeText={change}
          maxLength={LONGEST_MESSAGE}
          placeholder={translate('inbox.input_placeholder')}
          style={styles.input}
        />
        {(hasText || choice) && (
          <Icon
            name="Send"
            width={32}
            height={32}
            noPadding
            hitSlop={6}
            accessibilityLabel={translate('chat.send')}
            disabled={isPreparing}
            containerStyle={isPreparing && styles.disabled}
            onPress={sendAll}
          />
        )}
      </View>
      {choice && <ChosenFile file={choice.file} onRemove={() => setChoice(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: 12, paddingVertical: 8, gap: 8, borderTopWidth: 1, borderTopColor: ColorPalette.GREY_200 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  disabled: { opacity: 0.3 },
  input: {
    flex: 1,
    minHeight: 36,
    maxHeight: 80,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 18,
    backgroundColor: ColorPalette.GREY_100,
    // A browser's field grows with its text only when it is told to.
    fieldSizing: 'content',
  } as TextStyle,
});
