import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { bottomSpace } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Replaces the input in a conversation that is closed for new messages. */
export const ArchivedNotice = () => (
  <View GREY_100 style={styles.notice}>
    <Text title4Reg GREY_600 style={styles.text}>
      {translate('inbox.you_cant_sen_new_messages')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  notice: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 14 + bottomSpace },
  text: { textAlign: 'center' },
});
