import type { DishRecord } from '@/model/merchant/dish';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { requestAddItemToBasket, requestAddNewDish, showDishDetail } from '@/store/basket/actions';
import { selectFittingDishes } from '@/store/checkout/fittingDishes';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { RecommendedDishesView } from './RecommendedDishesView';

const from = 'Basket';

/** Dishes that go with the basket. One without options can be added with one press. */
export function RecommendedDishes({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const dishes = useSelector((state) => selectFittingDishes(state, merchantId));
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const isMulti = useSelector(selectIsMultiBasketsEnabled);
  const merchant = useMerchantInfo(merchantId);
  if (!merchant || dishes.length === 0) return null;

  function takeDish(dish: DishRecord, quickAdd: boolean) {
    const { id: dishId, options = [] } = dish;
    if (!merchant || !quickAdd || options.length > 0) {
      dispatch(showDishDetail({ from, quickAdd, isGroupOrder, merchantId, dishId, item: dish, isBasket: false, isRecommendedDish: true }));
      return;
    }
    const item = { ...dish, quantity: 1 };
    const { name: merchantName, type: merchantType } = merchant;
    dispatch(
      isMulti
        ? requestAddNewDish({ from, isGroupOrder, merchant, item, quickAdd })
        : requestAddItemToBasket({ from, isGroupOrder, merchantId, merchantName, merchantType, item, quickAdd }),
    );
  }

  return <RecommendedDishesView dishes={dishes} onDishPressed={takeDish} />;
}
