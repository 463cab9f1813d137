import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { ask } from '@/platform/messages/ask';
import { showDishDetail } from '@/store/basket/actions';
import { selectCheckoutDishes, selectValidatedOrder } from '@/store/checkout/checkout';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { useBasket } from '@/ui/Basket/useBasket';
import { ListRow } from '@/ui/commons/list/ListRow';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { useHasLasted } from '@/ui/commons/useHasLasted';
import { View } from '@/ui/commons/View';
import { goBackToReview } from '@/ui/GroupOrder/goBackToReview';
import { CheckoutDishItem } from './CheckoutDishItem';
import { RowsInSteps } from './RowsInSteps';

const from = 'Basket';

/** More dishes than fit on a screen. */
const FIRST = 12;

/** How long a dish that has moved up can't be removed, in milliseconds. */
const SETTLED = 1000;

/** The dishes of the order, as priced by the service. */
export function CheckoutDishList({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const priced = useSelector(selectCheckoutDishes);
  // Until the service has answered, this shows the basket on the phone. For a group order that has only the customer's own dishes.
  const { lines: known, remove } = useBasket(merchantId, { from });
  const isPriced = useSelector(selectValidatedOrder) !== null;
  const lines = isPriced || isGroupOrder ? priced : known;
  const removeOnce = useRemoveOnce(lines, remove);

  async function open(item: BasketLine) {
    const question = getQuestion(item);
    if (!question) dispatch(showDishDetail({ item, merchantId, isGroupOrder, dishId: item.id, uniqueId: item.uniqueId, isBasket: true, from }));
    else if (await ask(question)) remove(item);
  }

  return (
    <View WHITE>
      <View style={styles.heading}>
        <Text title2Bold GREY_950 role="heading">
          {translate(isGroupOrder ? 'group_order.your_group_order' : 'order_menu_title')}
        </Text>
        {isGroupOrder && (
          <Touchable hitSlop={12} onPress={() => goBackToReview(merchantId)}>
            <Text title4Med MINT_500>
              {translate('group_order.action.edit_button')}
            </Text>
          </Touchable>
        )}
      </View>
      <RowsInSteps
        first={FIRST}
        rows={lines.map((line, index) => (
          <ListRow
            key={line.uniqueId}
            item={line}
            render={() => (
              <CheckoutDishItem
                line={line}
                isLastItem={index === lines.length - 1}
                isGroupOrder={isGroupOrder}
                onDelete={removeOnce}
                onPress={open}
              />
            )}
          />
        ))}
      />
    </View>
  );
}

/** The next dish moves up to where the removed one was. There the second press of a double press must not remove that dish too. */
function useRemoveOnce(lines: readonly BasketLine[], remove: (line: BasketLine) => void) {
  const [removed, setRemoved] = useState<{ readonly place: number; readonly uniqueId: string }>();
  const hasMovedUp = removed !== undefined && lines[removed.place]?.uniqueId !== removed.uniqueId;
  const hasSettled = useHasLasted(hasMovedUp ? removed.uniqueId : undefined, SETTLED);

  return (line: BasketLine) => {
    const place = lines.indexOf(line);
    if (hasMovedUp && !hasSettled && place === removed.place) return;
    setRemoved({ place, uniqueId: line.uniqueId });
    remove(line);
  };
}

/** The question before removing a dish that is no longer available. */
function getQuestion({ errorReason }: BasketLine) {
  const buttons = { cancel: translate('alert.button.later'), confirm: translate('alert.button.delete') };
  if (errorReason === 'dish not found')
    return { ...buttons, title: translate('alert.title.dish_not_available'), message: translate('alert.message.dish_not_available') };
  if (errorReason === 'dish sold out')
    return { ...buttons, title: translate('alert.title.dish_sold_out'), message: translate('alert.message.dish_sold_out') };
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8 },
});
