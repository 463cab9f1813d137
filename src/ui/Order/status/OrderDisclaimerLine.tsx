import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

export const OrderDisclaimerLine = ({ desc }: { readonly desc?: string }) =>
  desc ? (
    <View GREY_100 style={styles.band}>
      <Icon name="Warning" />
      <Text captionReg GREY_600 style={styles.text}>
        {desc}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  text: { flex: 1 },
});
