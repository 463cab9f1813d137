import { select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { createDishesDiscountInfoApplied } from '@/model/merchant/menu';
import { sendEvent } from '@/platform/vendors/analytics';
import { checkoutService } from '@/services/CheckoutService';
import { selectCacheRecommendDishTimeout } from '@/store/app/remoteConfigs';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { selectRecommendation } from '@/store/checkout/recommendedDishes';

const toText = (ids: readonly string[]) => [...ids].sort().join();

/** Loads dishes that go with the basket. For an unchanged basket they are reused for a while. */
export function* recommendDishes(asked?: string) {
  yield* waitForBaskets();
  const merchantId = yield* select(selectCheckoutMerchantId, asked);
  const selectedDishIds = (yield* select(selectBasketLines, merchantId)).map(({ id }) => id);
  const known = yield* select(selectRecommendation);
  const endsAt = known.fetchTime + (yield* select(selectCacheRecommendDishTimeout));
  if (toText(selectedDishIds) === toText(known.selectedDishIds) && known.dishes.length > 0 && endsAt >= Date.now()) {
    tellSection(known.dishes);
    return null;
  }
  const { dishes, discounts } = yield* apiCall(checkoutService.getRecommendedDishes, merchantId, selectedDishIds);
  const recommendedDishes = createDishesDiscountInfoApplied({ dishes, discounts });
  tellSection(recommendedDishes);
  return { selectedDishIds, recommendedDishes };
}

const tellSection = (dishes: readonly { readonly id: string }[]) =>
  sendEvent('Recommended Dishes Section', { hasRecommendedDishes: dishes.length > 0, recommendedDishesIds: dishes.map(({ id }) => id) });
