import { confirmAge } from '@/dialogs/confirmAge';
import { tellGroupIsClosed } from '@/dialogs/tellGroupIsClosed';
import { translate } from '@/i18n/translate';
import type { BasketLine, NewLine } from '@/model/basket/basket';
import { type MerchantRecord, merchantDefaults } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { alert } from '@/platform/alert';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectIsExcessOngoingOrderLimit } from '@/store/app/configs';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import {
  announceLineChange,
  requestAddItemToBasket,
  requestAddNewDish,
  requestRemoveDish,
  requestUpdateDish,
  setLocalConfirmedIsAdult,
  tryRemoveBasketItem,
  updateToBasket,
} from '@/store/basket/actions';
import { selectBasketConfirmedAdult } from '@/store/basket/merchantBasket';
import {
  selectBasketIsGroupOrder,
  selectIsGroupOrderProcessing,
  selectIsGuestAlreadyConfirmed,
  selectIsHostOfGroupOrder,
} from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { trackAddToCart } from './trackDish';

/** How long the checkout takes to come back from under a dish, in milliseconds. */
const CHECKOUT_RETURNS = 640;

/** Puts a dish into the customer's basket, whichever kind they have, or changes the line on which it lies. */
export function useOrderDish(params: RouteParams['Dish'], merchant: Pick<MerchantRecord, 'id'> & Partial<MerchantRecord>) {
  const { merchantId, from, quickAdd } = params;
  const dispatch = useDispatch();
  const hasBasketForEach = useSelector(selectIsMultiBasketsEnabled);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const hasTooManyOrders = useSelector(selectIsExcessOngoingOrderLimit);
  const isAdult = useSelector((state) => selectBasketConfirmedAdult(state, merchantId));
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const hasConfirmed = useSelector(selectIsGuestAlreadyConfirmed);
  const isHost = useSelector((state) => selectIsHostOfGroupOrder(state, merchantId));
  const isGroupClosed = useSelector(selectIsGroupOrderProcessing) && !isHost;
  const { name = '', address = '', imageUrl = '', type = merchantDefaults.type } = merchant;

  /** Gives false when nothing may be ordered now, once the customer knows why. */
  function mayOrder() {
    if (hasBasketForEach && !isLoggedIn) {
      NavigationService.reset([{ name: 'Home' }, { name: 'Login' }]);
      return false;
    }
    if (isGroupOrder && (hasConfirmed || isGroupClosed)) {
      void tellGroupIsClosed(hasConfirmed);
      return false;
    }
    if (hasTooManyOrders) void alert({ message: translate('alert.message.order_excess_limit') });
    return !hasTooManyOrders;
  }

  const track = ({ id, price }: NewLine, quantity: number) => trackAddToCart({ merchantId, dishId: id, price, quantity });

  async function add(item: NewLine) {
    if (!mayOrder()) return;
    if (hasBasketForEach) {
      const mustAsk = item.isAdult === true && !isAdult;
      if (mustAsk && !(await confirmAge())) return;
      if (mustAsk) dispatch(setLocalConfirmedIsAdult(merchantId));
      const basketMerchant = { id: merchantId, name, address, imageUrl };
      dispatch(requestAddNewDish({ from, isGroupOrder, quickAdd, confirmedIsAdult: mustAsk, goBack: true, item, merchant: basketMerchant }));
    } else {
      dispatch(requestAddItemToBasket({ from, isGroupOrder, merchantId, merchantName: name, merchantType: type, item }));
    }
    track(item, item.quantity);
  }

  /** Without a quantity the line goes. */
  function change(stored: BasketLine, item: BasketLine) {
    if (!mayOrder()) return;
    const isRemoved = item.quantity === 0;
    if (hasBasketForEach) {
      const origin = { from, merchantId, isGroupOrder, goBack: true };
      dispatch(isRemoved ? requestRemoveDish({ ...origin, item: stored }) : requestUpdateDish({ ...origin, item }));
    } else {
      NavigationService.back();
      dispatch(announceLineChange());
      const request = isRemoved
        ? tryRemoveBasketItem({ item: stored, isGroupOrder })
        : updateToBasket.request({ from, isGroupOrder, merchantId, merchantType: type, item });
      setTimeout(() => dispatch(request), CHECKOUT_RETURNS);
    }
    track(item, item.quantity);
  }

  return { add, change };
}
