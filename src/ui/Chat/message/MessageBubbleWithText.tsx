import { Text as NativeText, StyleSheet } from 'react-native';
import { splitText, type TextPart } from '@/model/chat/textParts';
import { isPageAddress } from '@/platform/addresses';
import { callPhone } from '@/platform/device/callPhone';
import { openOutside } from '@/platform/device/links';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectChatUserId } from '@/store/chat/channels';
import { useSelector } from '@/store/hooks';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { ColorPalette } from '@/ui/commons/theme';
import type { MessageProps } from './messageProps';

/** The text of a message. Web addresses and phone numbers can be pressed. */
export function MessageBubbleWithText({ message, author }: MessageProps) {
  const userId = useSelector(selectChatUserId);
  return (
    <IntroducedText title3Reg GREY_950 intro={author} text={message.text ?? ''} style={styles.text}>
      {splitText(message).map((part, position) => {
        const press = getPress(part);
        const style = press ? styles[part.kind] : part.userId === userId && styles.mentioned;
        return part.kind === 'plain' ? (
          part.text
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text never change places.
          <NativeText key={position} role={press && 'link'} onPress={press} style={style}>
            {part.text}
          </NativeText>
        );
      })}
    </IntroducedText>
  );
}

function getPress({ kind, text }: TextPart) {
  if (kind === 'link' && isPageAddress(text)) return () => void openOutside(text);
  if (kind !== 'phone') return undefined;
  return () => {
    callPhone(text);
    sendEvent('Phone call in chat');
  };
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, maxWidth: DeviceInitialWidth - 140 },
  plain: {},
  link: { textDecorationLine: 'underline' },
  phone: { color: ColorPalette.MINT_700 },
  mention: {},
  mentioned: { backgroundColor: ColorPalette.ORANGE_100 },
});
