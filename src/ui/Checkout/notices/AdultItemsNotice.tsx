import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { selectHasAdultDish } from '@/store/checkout/canOrder';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Says that ordering alcohol confirms the customer's age. */
export function AdultItemsNotice() {
  if (!useSelector(selectHasAdultDish)) return null;
  return (
    <View ORANGE_50 style={styles.box}>
      <Text captionReg ORANGE_900>
        {translate('preorder_adult_items')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { margin: 16, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
});
