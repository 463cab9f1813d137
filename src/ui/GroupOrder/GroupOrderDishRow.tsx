import { StyleSheet } from 'react-native';
import type { BasketLine } from '@/model/basket/basket';
import { DishErrorReason, getErrorReasonText, getOptionText, getOriginalPriceText, getTotalPriceText, isChoiceRefused } from '@/model/merchant/dish';
import { ProblemLine } from '@/ui/Checkout/notices/ProblemLine';
import { Icon } from '@/ui/commons/Icon';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = {
  readonly dish: BasketLine;
  readonly onRemove?: () => void;
  readonly onEdit?: () => void;
};

/** A dish of a member. If it was refused, the reason replaces its note and price. */
export function GroupOrderDishRow({ dish, onRemove, onEdit }: Props) {
  const { name, quantity } = dish;
  const errorReason = dish.errorReason ?? (name ? undefined : DishErrorReason.DISH_NOT_FOUND);
  const content = (
    <>
      <Text title4Med MINT_500 style={styles.quantity}>
        {quantity ? `${quantity}x` : ''}
      </Text>
      <View style={styles.text}>
        {name ? (
          <Text title4Med GREY_950 numberOfLines={2}>
            {name}
          </Text>
        ) : null}
        <TitleView dish={dish} errorReason={errorReason} />
        <SubtitleView memo={dish.memo} errorReason={errorReason} />
      </View>
      {!errorReason && <PriceView dish={dish} />}
    </>
  );
  return (
    <View style={styles.row}>
      {onEdit ? (
        <Touchable onPress={onEdit} style={styles.content}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {onRemove && <Icon name="Delete" width={24} height={24} noPadding hitSlop={10} onPress={onRemove} containerStyle={styles.remove} />}
    </View>
  );
}

type Part = { readonly errorReason?: DishErrorReason };

function TitleView({ dish, errorReason }: Part & { readonly dish: BasketLine }) {
  const text = isChoiceRefused(errorReason) ? '' : getOptionText(dish.options);
  if (!text) return null;
  return (
    <Text captionReg GREY_600 numberOfLines={2}>
      {text}
    </Text>
  );
}

function SubtitleView({ memo, errorReason }: Part & { readonly memo?: string }) {
  const problem = getErrorReasonText(errorReason);
  if (problem) return <ProblemLine text={problem} />;
  return memo && !errorReason ? <Text captionReg GREY_600 numberOfLines={3}>{`> ${memo}`}</Text> : null;
}

function PriceView({ dish }: { readonly dish: BasketLine }) {
  const price = getTotalPriceText(dish);
  const isDiscounted = dish.originalPrice !== undefined && dish.originalPrice !== dish.price;
  const originalPrice = isDiscounted && getOriginalPriceText(dish);
  return (
    <View style={styles.prices}>
      {originalPrice && <OldPrice GREY_500 testID={originalPrice} text={originalPrice} />}
      <Text title4Reg GREY_950 testID={price}>
        {price}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  content: { flex: 1, flexDirection: 'row', gap: 8, paddingVertical: 12 },
  quantity: { minWidth: 24 },
  text: { flex: 1, gap: 2 },
  prices: { alignItems: 'flex-end' },
  remove: { alignSelf: 'flex-start', marginTop: 10 },
});
