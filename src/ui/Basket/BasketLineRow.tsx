import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { findReachedLimit, type LimitedMaximumQuantityTypes } from '@/model/basket/limits';
import { getOptionText, getOriginalPriceText, getTotalPriceText } from '@/model/merchant/dish';
import { showToast } from '@/platform/messages/toast';
import { showDishDetail } from '@/store/basket/actions';
import { useBasketLimits, useBasketLines } from '@/store/basket/merchantBasket';
import { useDispatch } from '@/store/hooks';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { OldPrice } from '@/ui/commons/OldPrice';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { StepButton } from '@/ui/Dish/StepButton';

type Props = {
  readonly merchantId: string;
  readonly line: BasketLine;
  readonly setQuantity: (line: BasketLine, quantity: number) => void;
};

const limitTexts = {
  BASKET: 'toast.limit_basket_max_count',
  DISH: 'toast.limit_dish_max_count',
  HEAVY: 'toast.limit_heavy_dish_max_count',
} as const satisfies Record<LimitedMaximumQuantityTypes, string>;

/** While a finger stays on "plus", the limit is explained at most once in this time. */
const TELL_AGAIN = 1000;

/** A dish in the basket. Pressing it opens the dish for changes. */
export function BasketLineRow({ merchantId, line, setQuantity }: Props) {
  const { id: dishId, uniqueId, name, options, memo, quantity, isHeavy, isDiscounted } = line;
  const dispatch = useDispatch();
  const limits = useBasketLimits(merchantId);
  const reached = findReachedLimit(useBasketLines(merchantId), line, limits);
  const toldAt = useRef(0);

  function add() {
    if (!reached) return setQuantity(line, quantity + 1);
    if (Date.now() - toldAt.current < TELL_AGAIN) return;
    toldAt.current = Date.now();
    showToast(translate(limitTexts[reached.type], { count: reached.maxCount }));
  }

  const optionText = getOptionText(options);
  return (
    <View>
      <DataTouchable onPress={() => dispatch(showDishDetail({ merchantId, item: line, dishId, uniqueId, isBasket: true }))} style={styles.row}>
        {isHeavy && Number.isFinite(limits.heavy) && (
          <Text captionReg GOLD>
            {translate('heavy_maxquantity_info_basket', { count: limits.heavy })}
          </Text>
        )}
        <Text title3Med GREY_900 numberOfLines={2} testID={name}>
          {name}
        </Text>
        {optionText ? (
          <Text title4Reg GREY_600 numberOfLines={2} testID={optionText} style={styles.detail}>
            {optionText}
          </Text>
        ) : null}
        {memo ? <Text title4Reg GREY_600 numberOfLines={5} style={styles.detail}>{`> ${memo}`}</Text> : null}
        <View style={styles.price}>
          {isDiscounted && <OldPrice GREY_400 text={getOriginalPriceText(line)} />}
          <Text title3Med GREY_900 ORANGE_900={isDiscounted}>
            {getTotalPriceText(line)}
          </Text>
        </View>
      </DataTouchable>
      <View style={styles.stepper}>
        <StepButton name="MinusBold" size={28} accessibilityLabel={translate('icon.less')} onPress={() => setQuantity(line, quantity - 1)} />
        <Text title3Med GREY_900 {...useLiveText(quantity)} style={styles.quantity}>
          {quantity}
        </Text>
        <StepButton name="PlusBold" size={28} accessibilityLabel={translate('icon.more')} isFaint={reached !== undefined} onPress={add} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: 16, backgroundColor: ColorPalette.WHITE },
  detail: { marginTop: 4 },
  price: { minHeight: 28, justifyContent: 'flex-end', marginTop: 12 },
  stepper: { position: 'absolute', right: 16, bottom: 16, flexDirection: 'row', alignItems: 'center' },
  quantity: { minWidth: 40, textAlign: 'center' },
});
