import { StyleSheet } from 'react-native';
import { makeDishDiscountValueText } from '@/model/price';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

export const DishDiscountInfo = ({ type, value }: { readonly type?: string; readonly value?: number }) => (
  <View style={styles.row}>
    <Icon name="PromoIcon" width={18} height={18} fill={ColorPalette.ORANGE_900} />
    <Text captionMed ORANGE_900>
      {makeDishDiscountValueText(type, value)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, marginRight: 4 },
});
