import { confirmAge } from '@/dialogs/confirmAge';
import { translate } from '@/i18n/translate';
import { type BasketLine, listField, type NewLine } from '@/model/basket/basket';
import { merchantDefaults } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { pressed } from '@/store/asyncAction';
import {
  announceLineChange,
  type Origin,
  removeBasketItem,
  removeSelectedCarts,
  requestAddItemToBasket,
  requestAddNewDish,
  requestChangeQuantity,
  requestRemoveDish,
  requestUpdateDish,
  resetBasket,
  setLocalConfirmedIsAdult,
  tryRemoveBasketItem,
  updateToBasket,
} from '@/store/basket/actions';
import { selectBasketConfirmedAdult, useBasketLines } from '@/store/basket/merchantBasket';
import { syncDataGroupOrder } from '@/store/groupOrder/actions';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { useMerchantInfo } from '@/store/merchant/merchantState';

/** How long the checkout takes to be in front again after a dish has closed, in milliseconds. */
const CHECKOUT_RETURNS = 640;

/** The screens on which dishes are chosen. */
const menus: readonly string[] = ['Merchant', 'KessaMarketScreen'];

/**
 * The basket of one merchant, and all changes to it. Views needn't know whether the customer has a single basket or several.
 * `from` is the route that makes the changes.
 */
export function useBasket(merchantId: string, { from, goBack }: Pick<Origin, 'from' | 'goBack'> = {}) {
  const dispatch = useDispatch();
  const hasBasketForEach = useSelector(selectIsMultiBasketsEnabled);
  const lines = useBasketLines(merchantId);
  const isOfAge = useSelector((state) => selectBasketConfirmedAdult(state, merchantId));
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const { name = '', address = '', imageUrl = '', thumbnailImageUrl, type: merchantType = merchantDefaults.type } = useMerchantInfo(merchantId) ?? {};

  /** Returns false when the customer isn't old enough. */
  async function add(item: NewLine, quickAdd?: boolean) {
    if (hasBasketForEach) {
      const mustAsk = item.isAdult === true && !isOfAge;
      if (mustAsk && !(await confirmAge())) return false;
      if (mustAsk) dispatch(setLocalConfirmedIsAdult(merchantId));
      const merchant = { id: merchantId, name, address, imageUrl: thumbnailImageUrl || imageUrl };
      dispatch(requestAddNewDish({ from, isGroupOrder, quickAdd, confirmedIsAdult: mustAsk, goBack, item, merchant }));
    } else dispatch(requestAddItemToBasket({ from, isGroupOrder, merchantId, merchantName: name, merchantType, item, quickAdd: !goBack }));
    return true;
  }

  function change(item: BasketLine) {
    if (hasBasketForEach) dispatch(requestUpdateDish({ from, merchantId, isGroupOrder, goBack, item }));
    else changeOnly(updateToBasket.request({ from, isGroupOrder, merchantId, merchantType, item }));
  }

  function remove(item: BasketLine) {
    if (hasBasketForEach) dispatch(requestRemoveDish({ from, merchantId, isGroupOrder, goBack, item }));
    else changeOnly(tryRemoveBasketItem({ item, isGroupOrder }));
  }

  /** Changes the single basket. The checkout reacts to that only when it is in front, so the dish closes first. */
  function changeOnly(request: ReturnType<typeof updateToBasket.request | typeof tryRemoveBasketItem>) {
    if (!goBack) return void dispatch(request);
    NavigationService.back();
    dispatch(announceLineChange());
    setTimeout(() => dispatch(request), CHECKOUT_RETURNS);
  }

  /** Changes a line in the open basket; 0 removes it. */
  function setQuantity(line: BasketLine, quantity: number) {
    const { uniqueId } = line;
    if (hasBasketForEach) {
      dispatch(
        quantity > 0
          ? requestUpdateDish({ merchantId, item: { ...line, quantity } })
          : requestRemoveDish({ merchantId, item: line, from: 'BasketModal' }),
      );
    } else dispatch(quantity > 0 ? requestChangeQuantity({ uniqueId, quantity }) : removeBasketItem({ item: line }));
    // A group order has begun while the basket was open.
    if (isGroupOrder) dispatch(syncDataGroupOrder());
  }

  async function clear() {
    if (!hasBasketForEach) {
      if (await confirmReset()) dispatch(resetBasket.request());
    } else if (await confirmRemoval()) {
      dispatch(pressed(removeSelectedCarts.request({ merchantIds: [merchantId] })));
      trackEscape(merchantId, lines);
    }
  }

  /** Leaves the checkout to add more dishes. */
  function openMenu() {
    if (hasBasketForEach) NavigationService.navigate('Merchant', { merchantId });
    else if (NavigationService.getOpenRoutes().some(({ name }) => menus.includes(name))) NavigationService.back();
    // The checkout was loaded anew, or opened by a link.
    else NavigationService.reset([{ name: 'Home' }, { name: 'Merchant', params: { merchantId } }]);
  }

  return { lines, add, change, remove, setQuantity, clear, openMenu };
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
