import type { DishRecord } from '@/model/merchant/dish';
import { showDishDetail } from '@/store/basket/actions';
import { selectFittingDishes } from '@/store/checkout/fittingDishes';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { useBasket } from '@/ui/Basket/useBasket';
import { RecommendedDishesView } from './RecommendedDishesView';

const from = 'Basket';

/** Dishes that go with the basket. One without options can be added with one press. */
export function RecommendedDishes({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const dishes = useSelector((state) => selectFittingDishes(state, merchantId));
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const basket = useBasket(merchantId, { from });
  const merchant = useMerchantInfo(merchantId);
  if (!merchant || dishes.length === 0) return null;

  function takeDish(dish: DishRecord, quickAdd: boolean) {
    const { id: dishId, options = [] } = dish;
    if (quickAdd && options.length === 0) void basket.add({ ...dish, quantity: 1 }, quickAdd);
    else dispatch(showDishDetail({ from, quickAdd, isGroupOrder, merchantId, dishId, item: dish, isBasket: false, isRecommendedDish: true }));
  }

  return <RecommendedDishesView dishes={dishes} onDishPressed={takeDish} />;
}
