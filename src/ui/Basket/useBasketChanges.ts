import { translate } from '@/i18n/translate';
import { type BasketLine, listField } from '@/model/basket/basket';
import { ask } from '@/platform/ask';
import { confirmInDialog } from '@/platform/confirmInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { pressed } from '@/store/asyncAction';
import {
  removeBasketItem,
  removeSelectedCarts,
  requestChangeQuantity,
  requestRemoveDish,
  requestUpdateDish,
  resetBasket,
} from '@/store/basket/actions';
import { useBasketLines } from '@/store/basket/merchantBasket';
import { useDispatch, useSelector } from '@/store/hooks';

/** Changes the customer's basket at a merchant, of whichever kind it is. */
export function useBasketChanges(merchantId: string) {
  const dispatch = useDispatch();
  const hasBasketForEach = useSelector(selectIsMultiBasketsEnabled);
  const lines = useBasketLines(merchantId);

  /** Without a quantity the line goes. */
  function setQuantity(line: BasketLine, quantity: number) {
    const { uniqueId } = line;
    if (hasBasketForEach) {
      dispatch(
        quantity > 0
          ? requestUpdateDish({ merchantId, item: { ...line, quantity } })
          : requestRemoveDish({ merchantId, item: line, from: 'BasketModal' }),
      );
    } else dispatch(quantity > 0 ? requestChangeQuantity({ uniqueId, quantity }) : removeBasketItem({ item: line }));
  }

  async function clear() {
    if (!hasBasketForEach) {
      if (await confirmReset()) dispatch(resetBasket.request());
    } else if (await confirmRemoval()) {
      dispatch(pressed(removeSelectedCarts.request({ merchantIds: [merchantId] })));
      trackEscape(merchantId, lines);
    }
  }

  return { setQuantity, clear };
}

const confirmReset = () =>
  ask({
    message: translate('alert.message.basket_clear'),
    confirm: translate('alert.button.reset_basket_confirm'),
    cancel: translate('alert.button.reset_basket_cancel'),
    isDestructive: true,
  });

const confirmRemoval = () =>
  confirmInDialog({
    title: translate('basket_list.dialog_title.confirm_clear_one_basket'),
    subtitle: translate('basket_list.dialog_description.confirm_clear_basket', { count: 1 }),
    confirm: translate('common.clear'),
    cancel: translate('common.cancel'),
    isDestructive: true,
  });

function trackEscape(merchantId: string, lines: readonly BasketLine[]) {
  sendEvent(
    'Escape Cart',
    {
      merchantId,
      itemIds: listField(lines, 'id'),
      itemNames: listField(lines, 'name'),
      itemCategories: listField(lines, 'category'),
      itemSections: listField(lines, 'section'),
      itemCounts: listField(lines, 'quantity'),
    },
    { alsoBraze: true },
  );
}
