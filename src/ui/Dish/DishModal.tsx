import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { findLimits } from '@/model/basket/limits';
import { chooseItem, finishChoosing, isChoiceComplete, startChoosing } from '@/model/merchant/dishOptions';
import {
  addToBasketButtonText,
  calculateItemPrice,
  canDecrease,
  canIncrease,
  checkEnableAddToButton,
  findLimitToTell,
  getInitialItemCount,
  isLimited,
} from '@/model/merchant/dishOrder';
import { getDishImageUrl } from '@/model/merchant/menu';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { getPriceText } from '@/model/price';
import { editNote } from '@/navigation/editNote';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { selectIsServiceAvailable } from '@/store/app/appScreen';
import { selectHeldQuantity, useBasketLimits, useBasketLines } from '@/store/basket/merchantBasket';
import { useSelector } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { AddToBasketButton } from './AddToBasketButton';
import { DishModalBody } from './DishModalBody';
import { DishModalHeader } from './DishModalHeader';
import { DishQuantityControl } from './DishQuantityControl';
import type { OpenedDish } from './openedDish';
import { trackDishView } from './trackDish';
import { useOrderDish } from './useOrderDish';

type Props = {
  readonly params: RouteParams['Dish'];
  readonly dish: OpenedDish;
  /** Undefined while it is loading, when the dish wasn't opened from its menu. */
  readonly merchant?: MerchantRecord;
};

/** A dish with its options. The choices are kept in this view until the customer adds the dish to the basket. */
export function DishModal({ params, dish, merchant }: Props) {
  const { merchantId, dishId, isBasket = false, uniqueId } = params;
  const most = useBasketLimits(merchantId);
  const limits = findLimits(useBasketLines(merchantId), { ...dish, id: dishId, uniqueId }, most);
  const isBasketFull = useSelector((state) => selectHeldQuantity(state, merchantId)) >= most.perOrder;
  const [quantity, setQuantity] = useState(() => (isBasket ? (dish.quantity ?? 0) : getInitialItemCount(limits, isBasketFull)));
  const [choices, setChoices] = useState(() => startChoosing(dish.options));
  const [memo, setMemo] = useState(dish.memo ?? '');
  const [scrollY] = useState(() => new Animated.Value(0));
  useEffect(() => trackDishView(merchantId, dishId), [merchantId, dishId]);

  const order = {
    dish,
    merchant: merchant ?? {},
    isServiceAvailable: useSelector(selectIsServiceAvailable),
    isBasket,
    quantity,
    isLimited: isLimited(limits, quantity),
    isChoiceComplete: isChoiceComplete(choices),
  };
  const { add, change, isBusy } = useOrderDish(params);

  function submit() {
    const item = { ...dish, quantity, memo, options: finishChoosing(choices) };
    if (isBasket && uniqueId) void change({ ...dish, quantity: dish.quantity ?? 0, uniqueId }, { ...item, uniqueId });
    else void add(item);
  }

  async function writeNote() {
    const written = await editNote({ memo, merchantType: merchant?.type });
    if (written !== undefined) setMemo(written);
  }

  const showImage = getDishImageUrl(dish.imageUrl) !== '' || Boolean(dish.previewAssets?.length);
  return (
    <View WHITE style={styles.frame}>
      <DishModalBody
        dish={dish}
        showImage={showImage}
        scrollY={scrollY}
        choices={choices}
        onChoose={(...choice) => setChoices((now) => chooseItem(now, ...choice))}
        memo={memo}
        onChangeNote={writeNote}
      />
      <DishModalHeader title={dish.name ?? ''} showImage={showImage} scrollY={scrollY} dismiss={NavigationService.back} />
      <AddToBasketButton
        itemCount={quantity}
        buttonText={translate(addToBasketButtonText(order))}
        priceText={getPriceText(calculateItemPrice(dish, choices, quantity))}
        isDisabled={!checkEnableAddToButton(order)}
        isLoading={!merchant || isBusy}
        limit={findLimitToTell(limits, quantity)}
        onAddToBasket={submit}
      >
        <DishQuantityControl
          itemCount={quantity}
          isSoldOut={dish.isSoldOut}
          decreaseEnable={canDecrease(order)}
          increaseEnable={canIncrease(order)}
          onDecrease={() => setQuantity(quantity - 1)}
          onIncrease={() => setQuantity(quantity + 1)}
        />
      </AddToBasketButton>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', borderTopLeftRadius: 8, borderTopRightRadius: 8 },
});
