import { tellGroupIsClosed } from '@/dialogs/tellGroupIsClosed';
import type { BasketLine, NewLine } from '@/model/basket/basket';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { selectMustSignInToChoose } from '@/store/basket/merchantBasket';
import {
  selectBasketIsGroupOrder,
  selectIsGroupOrderProcessing,
  selectIsGuestAlreadyConfirmed,
  selectIsHostOfGroupOrder,
} from '@/store/groupOrder/groupOrder';
import { useSelector } from '@/store/hooks';
import { useBasket } from '@/ui/Basket/useBasket';
import { trackAddToCart } from './trackDish';
import { useOrderLimit } from './useOrderLimit';

/** Adds the open dish to the basket, or changes its line there. */
export function useOrderDish({ merchantId, from, quickAdd }: RouteParams['Dish']) {
  const basket = useBasket(merchantId, { from, goBack: true });
  const mustSignIn = useSelector(selectMustSignInToChoose);
  const { isCounting, mayOrderMore } = useOrderLimit();
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const hasConfirmed = useSelector(selectIsGuestAlreadyConfirmed);
  const isHost = useSelector((state) => selectIsHostOfGroupOrder(state, merchantId));
  const isGroupClosed = useSelector(selectIsGroupOrderProcessing) && !isHost;

  /** If nothing can be ordered now, tells the customer why and returns false. */
  async function mayOrder() {
    if (mustSignIn) {
      NavigationService.reset([{ name: 'Home' }, { name: 'Login' }]);
      return false;
    }
    if (isGroupOrder && (hasConfirmed || isGroupClosed)) {
      void tellGroupIsClosed(hasConfirmed);
      return false;
    }
    return mayOrderMore();
  }

  const track = ({ id, price, quantity }: NewLine) => trackAddToCart({ merchantId, dishId: id, price, quantity });

  async function add(item: NewLine) {
    if ((await mayOrder()) && (await basket.add(item, quickAdd))) track(item);
  }

  /** Changes the line; a quantity of 0 removes it. */
  async function change(stored: BasketLine, item: BasketLine) {
    if (!(await mayOrder())) return;
    if (item.quantity === 0) basket.remove(stored);
    else basket.change(item);
    track(item);
  }

  return { add, change, isBusy: isCounting };
}
