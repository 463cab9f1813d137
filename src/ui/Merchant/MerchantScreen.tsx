import { startTransition, useDeferredValue, useEffect, useState } from 'react';
import { getMenu } from '@/model/merchant/menu';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { selectQuantityPerItem } from '@/store/basket/merchantBasket';
import { useSelector } from '@/store/hooks';
import { CartToast } from '@/ui/Basket/CartToast';
import { ActionSheetRoot } from '@/ui/commons/actionSheet/ActionSheetRoot';
import { Layered } from '@/ui/commons/Layered';
import { bottomSpace } from '@/ui/commons/layout';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { useStepBack } from '@/ui/commons/useStepBack';
import { MerchantError } from './MerchantError';
import { MerchantSkeleton } from './MerchantSkeleton';
import { MerchantPage } from './menu/MerchantPage';
import { findPresentGroup } from './menu/menuRows';
import { MerchantDishSearch } from './search/MerchantDishSearch';
import { useOpenDish, useShowDish } from './useOpenDish';
import { useVisit } from './useVisit';

type Params = RouteParams['Merchant'];

/** A merchant's page with its menu. */
export function MerchantScreen() {
  const params = useRouteParams<'Merchant'>();
  // The transition starts before the content is drawn, so that it isn't delayed.
  const isOpen = useDeferredValue(true, false);
  // A separate view for each merchant, so that no state stays from the last one.
  return isOpen && <Visit key={params.merchantId} params={params} />;
}

function Visit({ params }: { readonly params: Params }) {
  const { merchant, isLoading, isRefreshing, error, load, refresh } = useVisit(params);
  // A long menu is drawn in the background, and shown when it is complete.
  const [shown, setShown] = useState<MerchantRecord | null>(null);
  useEffect(() => startTransition(() => setShown(merchant)), [merchant]);

  if (error) return <MerchantError error={error} onRetry={load} />;
  if (isLoading || !shown) return <MerchantSkeleton />;
  return <Menu merchant={shown} params={params} isRefreshing={isRefreshing} onRefresh={refresh} />;
}

type MenuProps = {
  readonly merchant: MerchantRecord;
  readonly params: Params;
  readonly isRefreshing: boolean;
  readonly onRefresh: () => void;
};

function Menu({ merchant, params, ...refreshing }: MenuProps) {
  const openDish = useOpenDish(merchant.id);
  // The marks in a long menu are updated later, so that a dish's button reacts at once.
  const orderedDishes = useDeferredValue(useSelector((state) => selectQuantityPerItem(state, merchant.id)));
  const [barHeight, setBarHeight] = useState(0);
  const ordering = { orderedDishes, cartToastHeight: barHeight || bottomSpace };
  const showDish = useShowDish(merchant.id, 'search');
  const [isSearching, setIsSearching] = useState(false);
  useStepBack(isSearching, () => {
    setIsSearching(false);
    return true;
  });

  return (
    <Layered above={<ActionSheetRoot />}>
      <MerchantPage
        {...refreshing}
        {...ordering}
        merchant={merchant}
        isCovered={isSearching}
        firstGroup={findPresentGroup(getMenu(merchant).groups, params)}
        showSearch={() => setIsSearching(true)}
        onPressItem={openDish}
      />
      <MerchantDishSearch {...ordering} merchant={merchant} isOpen={isSearching} onPressItem={showDish} onPressClose={() => setIsSearching(false)} />
      <CartToast
        merchantId={merchant.id}
        onCheckOut={() => NavigationService.navigate('Basket', { merchantId: merchant.id })}
        onHeightChanged={setBarHeight}
      />
    </Layered>
  );
}
