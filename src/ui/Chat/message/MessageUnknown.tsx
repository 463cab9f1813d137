import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** A message of a kind that this version of the app doesn't know. */
export const MessageUnknown = () => (
  <View>
    <Text title3Reg GREY_950>
      {translate('chat.unknown_message')}
    </Text>
    <Text title4Reg GREY_600>
      {translate('chat.unknown_message_text')}
    </Text>
  </View>
);
