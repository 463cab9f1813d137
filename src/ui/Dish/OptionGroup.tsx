import { Text as NativeText, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isRadio, isRequired, type OptionChoice } from '@/model/merchant/dishOptions';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { OptionItem } from './OptionItem';
import { RadioItem } from './RadioItem';

type Props = {
  readonly choice: OptionChoice;
  readonly isSoldOutDish: boolean;
  readonly onChoose: (optionId: string, itemId: string, quantity: number) => void;
};

/** A group of options of a dish, such as size or toppings. */
export function OptionGroup({ choice, isSoldOutDish, onChoose }: Props) {
  const isSingle = isRadio(choice);
  return (
    <View WHITE role={isSingle ? 'radiogroup' : 'group'} aria-label={choice.name}>
      <View GREY_100 style={styles.title}>
        <Text title3Med GREY_950 GREY_400={isSoldOutDish} role="heading" numberOfLines={2}>
          {choice.name}
        </Text>
        <Rule choice={choice} isSoldOutDish={isSoldOutDish} />
      </View>
      {choice.items.map((item, index) => {
        const Item = isSingle ? RadioItem : OptionItem;
        return (
          <Item
            key={item.id}
            choice={choice}
            item={item}
            isSoldOutDish={isSoldOutDish}
            isLast={index === choice.items.length - 1}
            onChange={(quantity) => onChoose(choice.id, item.id, quantity)}
          />
        );
      })}
    </View>
  );
}

/** How many options the customer has to choose, and can choose. */
function Rule({ choice, isSoldOutDish }: Pick<Props, 'choice' | 'isSoldOutDish'>) {
  const { minQuantity = 0, maxQuantity = 0 } = choice;
  const demand = isRequired(choice) && { color: isSoldOutDish ? ColorPalette.GREY_400 : ColorPalette.ORANGE_900 };
  if (isRadio(choice)) {
    return (
      <Text captionReg ORANGE_900 GREY_400={isSoldOutDish}>
        {translate('dish_required', { count: minQuantity })}
      </Text>
    );
  }
  return (
    <Text captionReg GREY_600 GREY_400={isSoldOutDish}>
      {demand && <NativeText style={demand}>{translate('dish_optional_min_count', { count: minQuantity })}</NativeText>}
      {demand && maxQuantity > 0 && ' - '}
      {maxQuantity > 0 && translate('dish_option_size', { n: maxQuantity })}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { gap: 2, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 10 },
});
