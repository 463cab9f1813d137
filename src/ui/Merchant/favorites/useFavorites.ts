import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { afterTransition } from '@/platform/afterTransition';
import { useGetUser } from '@/store/account/auth';
import { useDispatch } from '@/store/hooks';
import { getFavoriteMerchants, getMoreFavoriteMerchants, resetFavoriteMerchants } from '@/store/merchant/actions';
import { useFavoriteMerchantListScreen, useFavoriteMerchants } from '@/store/merchant/favoriteMerchantListScreen';

/** The customer's favourites for as long as their screen is open, renewed when it comes back and they have changed meanwhile. */
export function useFavorites() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const userId = useGetUser()?.id;
  const { isDataChange, isMoreLoading, canLoadMore, ...state } = useFavoriteMerchantListScreen();
  const merchants = useFavoriteMerchants();
  const load = () => dispatch(getFavoriteMerchants.request());

  const askedFor = useRef<string | null>(null);
  const renew = useEffectEvent((id = '') => {
    if (askedFor.current === id && !isDataChange) return;
    askedFor.current = id;
    load();
  });
  useEffect(() => (isFocused ? afterTransition(() => renew(userId)) : undefined), [isFocused, userId]);
  useEffect(() => () => void dispatch(resetFavoriteMerchants()), [dispatch]);

  return {
    ...state,
    merchants,
    isMoreLoading,
    load,
    loadMore() {
      if (canLoadMore && !isMoreLoading) dispatch(getMoreFavoriteMerchants.request());
    },
  };
}
