import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { canAdd } from '@/model/merchant/dishOptions';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { OptionName } from './OptionName';
import { OptionPriceText } from './OptionPriceText';
import type { OptionItemProps } from './optionItemProps';
import { optionStyles } from './optionStyles';
import { StepButton } from './StepButton';

/** An option that can be combined with others, and chosen more than once. Until it is chosen, a press anywhere on the row adds it. */
export function OptionItem({ choice, item, isSoldOutDish, isLast, onChange }: OptionItemProps) {
  const { quantity = 0, name } = item;
  const isChosen = quantity > 0;
  const live = useLiveText(quantity);
  const isAddable = !isSoldOutDish && canAdd(choice, item);
  const add = () => onChange(quantity + 1);
  const takesPress = !isChosen && isAddable;
  return (
    <DataTouchable
      role="none"
      accessible={false}
      tabIndex={-1}
      onPress={takesPress ? add : undefined}
      underlayColor={takesPress ? undefined : ColorPalette.TRANSPARENT}
      style={[optionStyles.row, !isLast && optionStyles.line]}
    >
      <OptionName
        item={item}
        isChosen={isChosen}
        isFaint={!isChosen && (item.isSoldOut === true || choice.room <= 0)}
        testID="dishmodal_option_check_name"
      />
      <OptionPriceText price={item.price} originPrice={item.originalPrice} disabled={!isChosen && !isAddable} />
      <View style={styles.steps}>
        {isChosen && (
          <>
            <StepButton
              name="MinusBold"
              size={24}
              accessibilityLabel={`${translate('icon.less')}: ${name}`}
              disabled={false}
              onPress={() => onChange(quantity - 1)}
            />
            <Text title4Med GREY_950 {...live} testID="dishmodal_option_check_quantity" style={styles.quantity}>
              {quantity}
            </Text>
          </>
        )}
        <StepButton name="PlusBold" size={24} accessibilityLabel={`${translate('icon.more')}: ${name}`} disabled={!isAddable} onPress={add} />
      </View>
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignItems: 'center' },
  quantity: { width: 32, textAlign: 'center' },
});
