import type { Order } from '@/model/order/order';
import { getItem, removeItems, setItem } from '@/platform/storage/storedItems';

/** Remembers which of an order's dishes were recommended, until the order has succeeded. */
export async function rememberRecommended({ id: orderId, dishes }: Order, recommendedDishesIds: readonly string[]) {
  const recommendedDishesSelectedIds = dishes.map(({ dishId }) => dishId).filter((id) => recommendedDishesIds.includes(id));
  if (recommendedDishesSelectedIds.length === 0) return;
  const others = (await getItem('orderHasRecommendedDishes')) ?? [];
  await setItem('orderHasRecommendedDishes', [...others, { orderId, recommendedDishesIds, recommendedDishesSelectedIds }]);
}

/** Returns what was remembered of an order, and forgets it. */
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

/** Orders that failed can still be remembered when their customer signs out. */
export const forgetRecommended = () => removeItems(['orderHasRecommendedDishes']);
