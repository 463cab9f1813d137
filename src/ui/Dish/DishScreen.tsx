import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/i18n/translate';
import { type DishRecord, mergeDishLine } from '@/model/merchant/dish';
import { applyDiscount } from '@/model/merchant/menu';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { selectBasketDishInfo } from '@/store/basket/merchantBasket';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchant } from '@/store/merchant/actions';
import { useMerchantVisit } from '@/store/merchant/merchantScreen';
import { useMerchantDishInfo, useMerchantInfo } from '@/store/merchant/merchantState';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { DishModal } from './DishModal';
import type { OpenedDish } from './openedDish';

/** A dish of a menu or a basket. A dish that was in a list is shown at once; otherwise its merchant is loaded first. */
export function DishScreen() {
  const params = useRouteParams<'Dish'>();
  const { merchantId } = params;
  const dispatch = useDispatch();
  const merchant = useMerchantInfo(merchantId);
  const dish = useOpenedDish(params);
  const { isLoading, error } = useMerchantVisit(merchantId);

  const load = () => dispatch(getMerchant.request(merchantId));
  const begin = useEffectEvent(load);
  const isWanted = !merchant;
  useEffect(() => void (isWanted && begin()), [isWanted]);

  if (dish && (merchant || !error)) {
    // A list may have the dish without its options. When these have loaded with the menu, the choice starts again.
    const key = [params.dishId, params.uniqueId, dish.options?.length ?? 0].join();
    return <DishModal key={key} params={params} dish={dish} merchant={merchant} />;
  }
  if (error || isLoading || !merchant) return <Screen leave="Close" isLoading={isLoading} error={error} onRetry={load} />;
  return (
    <Screen
      leave="Close"
      error="gone"
      errorMessage={translate('order_validation_dish_error_reason.dish_not_found')}
      errorDetail={translate('empty.text.merchant_list')}
      buttonText={translate('go_back').toUpperCase()}
      forceRetry={false}
      onRetry={NavigationService.back}
    />
  );
}

/** The dish as the menu has it now, with the choices of its line in the basket. */
function useOpenedDish({ merchantId, dishId, item, isBasket, uniqueId = '', isKessaMarket }: RouteParams['Dish']): OpenedDish | undefined {
  const merchant = useMerchantInfo(merchantId);
  const inMenu = useMerchantDishInfo(merchantId, dishId);
  const line = useSelector((state) => (isBasket ? selectBasketDishInfo(state, merchantId, uniqueId) : undefined));
  // The dishes of the in-house store can be listed outside its menu.
  const listed = isKessaMarket && item ? applyDiscount(item, merchant ?? {}) : (inMenu ?? item);
  return line && listed ? mergeDishLine(listed as DishRecord, line) : (line ?? listed);
}
