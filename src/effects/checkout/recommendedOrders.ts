import type { Order } from '@/model/order/order';
import { getItem, removeItems, setItem } from '@/platform/storedItems';

/** Until an order has succeeded, the phone knows which of its dishes had been recommended. */
export async function rememberRecommended({ id: orderId, dishes }: Order, recommendedDishesIds: readonly string[]) {
  const recommendedDishesSelectedIds = dishes.map(({ dishId }) => dishId).filter((id) => recommendedDishesIds.includes(id));
  if (recommendedDishesSelectedIds.length === 0) return;
  const others = (await getItem('orderHasRecommendedDishes')) ?? [];
  await setItem('orderHasRecommendedDishes', [...others, { orderId, recommendedDishesIds, recommendedDishesSelectedIds }]);
}

/** What was remembered of an order, which is forgotten with that. */
export async function takeRecommended(id: string) {
  const entries = (await getItem('orderHasRecommendedDishes')) ?? [];
  const entry = entries.find(({ orderId }) => orderId === id);
  if (!entry) return {};
  await setItem(
    'orderHasRecommendedDishes',
    entries.filter((one) => one !== entry),
  );
  const { orderId, ...recommended } = entry;
  return { ...recommended, hasRecommendedDishes: true };
}

/** Of orders that came to nothing some may still be remembered when their customer leaves. */
export const forgetRecommended = () => removeItems(['orderHasRecommendedDishes']);
