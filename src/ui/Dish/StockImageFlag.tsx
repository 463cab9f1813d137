import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Says that a picture isn't of the dish itself. */
export const StockImageFlag = () => (
  <View BLACK_BACKGROUND_TRANSPARENT_24 style={styles.flag}>
    <Text caption2Reg WHITE>
      {translate('dish_stock_image')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  flag: { position: 'absolute', right: 12, bottom: 12, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12 },
});
