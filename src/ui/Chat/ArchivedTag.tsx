import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Marks a conversation that is closed for new messages. */
export const ArchivedTag = () => (
  <View GREY_400 style={styles.tag}>
    <Text tagline WHITE style={styles.text}>
      {translate('inbox.archived')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 6, borderRadius: 4 },
  text: { textTransform: 'uppercase' },
});
