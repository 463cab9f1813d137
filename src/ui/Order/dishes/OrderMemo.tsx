import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The customer's note to the merchant. */
export const OrderMemo = ({ memo }: { readonly memo?: string }) =>
  memo ? (
    <View style={styles.band}>
      <Icon name="Memo" width={20} height={20} />
      <Text body1Reg GREY_700 style={styles.text}>
        {memo}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_200,
  },
  text: { flex: 1 },
});
