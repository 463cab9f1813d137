import { translate } from '@/i18n/translate';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import type { MessageProps } from './messageProps';

/** A message of a kind that this version of the app doesn't know. */
export const MessageUnknown = ({ author }: MessageProps) => (
  <View>
    <IntroducedText title3Reg GREY_950 intro={author} text={translate('chat.unknown_message')} />
    <Text title4Reg GREY_600>
      {translate('chat.unknown_message_text')}
    </Text>
  </View>
);
