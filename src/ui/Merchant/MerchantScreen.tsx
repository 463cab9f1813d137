import { startTransition, useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getMenu } from '@/model/merchant/menu';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectQuantityPerItem } from '@/store/basket/merchantBasket';
import { useDispatch, useSelector } from '@/store/hooks';
import { requestSetFavoriteMerchant } from '@/store/merchant/actions';
import { CartToast } from '@/ui/Basket/CartToast';
import { ActionSheetRoot } from '@/ui/commons/actionSheet/ActionSheetRoot';
import { bottomSpace } from '@/ui/commons/layout';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';
import { MerchantError } from './MerchantError';
import { MerchantSkeleton } from './MerchantSkeleton';
import { MerchantPage } from './menu/MerchantPage';
import { findPresentGroup } from './menu/menuRows';
import { MerchantDishSearch } from './search/MerchantDishSearch';
import { trackFavorite } from './trackMerchant';
import { useOpenDish, useShowDish } from './useOpenDish';
import { useVisit } from './useVisit';

type Params = RouteParams['Merchant'];

/** A merchant's menu, to look around in and to choose from. */
export function MerchantScreen() {
  const params = useRouteParams<'Merchant'>();
  // The change of screens waits for nothing that stands on this one.
  const isOpen = useDeferredValue(true, false);
  // Another merchant is another visit: nothing stays of the one before.
  return isOpen && <Visit key={params.merchantId} params={params} />;
}

function Visit({ params }: { readonly params: Params }) {
  const { merchant, isFavorite, isLoading, isRefreshing, error, load, refresh } = useVisit(params);
  // A long menu is drawn in the pauses of other work, and shown when it is ready.
  const [shown, setShown] = useState<MerchantRecord | null>(null);
  useEffect(() => startTransition(() => setShown(merchant)), [merchant]);

  if (error) return <MerchantError error={error} onRetry={load} />;
  if (isLoading || !shown) return <MerchantSkeleton />;
  return <Menu merchant={shown} isFavorite={isFavorite} params={params} isRefreshing={isRefreshing} onRefresh={refresh} />;
}

type MenuProps = {
  readonly merchant: MerchantRecord;
  readonly isFavorite: boolean;
  readonly params: Params;
  readonly isRefreshing: boolean;
  readonly onRefresh: () => void;
};

function Menu({ merchant, isFavorite, params, ...refreshing }: MenuProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const openDish = useOpenDish(merchant.id);
  // The press on a dish's button doesn't wait for the marks in a long menu.
  const orderedDishes = useDeferredValue(useSelector((state) => selectQuantityPerItem(state, merchant.id)));
  const [barHeight, setBarHeight] = useState(0);
  const ordering = { orderedDishes, cartToastHeight: barHeight || bottomSpace };
  const showDish = useShowDish(merchant.id, 'search');
  const [isSearching, setIsSearching] = useState(false);
  useStepBack(isSearching, () => {
    setIsSearching(false);
    return true;
  });

  function changeFavorite() {
    if (!isLoggedIn) return NavigationService.navigate('Login');
    dispatch(requestSetFavoriteMerchant.request({ merchantId: merchant.id, isFavorite: !isFavorite }));
    trackFavorite(merchant, !isFavorite);
  }

  return (
    <View style={styles.screen}>
      <MerchantPage
        {...refreshing}
        {...ordering}
        merchant={merchant}
        isFavorite={isFavorite}
        firstGroup={findPresentGroup(getMenu(merchant).groups, params)}
        onFavorite={isLoggedIn || NavigationService.canOpen('Login') ? changeFavorite : undefined}
        showSearch={() => setIsSearching(true)}
        onPressItem={openDish}
      />
      <MerchantDishSearch {...ordering} merchant={merchant} isOpen={isSearching} onPressItem={showDish} onPressClose={() => setIsSearching(false)} />
      <CartToast
        merchantId={merchant.id}
        onCheckOut={() => NavigationService.navigate('Basket', { merchantId: merchant.id })}
        onHeightChanged={setBarHeight}
      />
      <ActionSheetRoot />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
