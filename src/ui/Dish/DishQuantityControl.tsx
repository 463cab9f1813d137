import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { StepButton } from './StepButton';

type Props = {
  readonly itemCount: number;
  readonly isSoldOut?: boolean;
  readonly decreaseEnable: boolean;
  readonly increaseEnable: boolean;
  readonly onDecrease: () => void;
  readonly onIncrease: () => void;
};

/** The quantity of a dish, with "minus" and "plus". */
export function DishQuantityControl({ itemCount, isSoldOut, decreaseEnable, increaseEnable, onDecrease, onIncrease }: Props) {
  return (
    <View style={styles.row}>
      <StepButton
        name="MinusBold"
        size={28}
        testID="dishmodal_quantity_decrease"
        accessibilityLabel={translate('icon.less')}
        disabled={!decreaseEnable}
        onPress={onDecrease}
      />
      <Text title3Med GREY_950 GREY_400={isSoldOut} {...useLiveText(itemCount)} testID="dishmodal_quantity" style={styles.count}>
        {itemCount}
      </Text>
      <StepButton
        name="PlusBold"
        size={28}
        testID="dishmodal_quantity_increase"
        accessibilityLabel={translate('icon.more')}
        disabled={!increaseEnable}
        onPress={onIncrease}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { minWidth: 40, textAlign: 'center' },
});
