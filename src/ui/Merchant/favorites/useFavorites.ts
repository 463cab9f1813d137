import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { afterTransition } from '@/platform/afterTransition';
import { selectUser } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getFavoriteMerchants, getMoreFavoriteMerchants, resetFavoriteMerchants } from '@/store/merchant/actions';
import { selectFavoriteMerchantListScreen, selectFavoriteMerchants } from '@/store/merchant/favoriteMerchantListScreen';

/** The customer's favourites for as long as their screen is open, renewed when it comes back and they have changed meanwhile. */
export function useFavorites() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const userId = useSelector(selectUser)?.id;
  const { latitude, longitude } = useSelector(selectPosition) ?? {};
  // The answer depends on who asks, and from where. Who isn't signed in is sent to the login once.
  const asker = userId ? `${userId} ${latitude} ${longitude}` : '';
  const { asked, items, isDataChange, isLoading, isMoreLoading, currentPage, maxPage, error } = useSelector(selectFavoriteMerchantListScreen);
  const merchants = useSelector(selectFavoriteMerchants);
  const load = () => dispatch(getFavoriteMerchants.request());

  const answeredTo = useRef<string | null>(null);
  const renew = useEffectEvent((next: string) => {
    if (answeredTo.current === next && !isDataChange) return;
    answeredTo.current = next;
    load();
  });
  useEffect(() => (isFocused ? afterTransition(() => renew(asker)) : undefined), [isFocused, asker]);
  useEffect(() => () => void dispatch(resetFavoriteMerchants()), [dispatch]);

  return {
    merchants,
    // A list that is shown already is renewed quietly, and stays when that fails.
    isLoading: !asked || (isLoading && items.length === 0),
    error: items.length === 0 ? error : null,
    isMoreLoading,
    load,
    loadMore() {
      if (currentPage < maxPage && !isLoading && !isMoreLoading) dispatch(getMoreFavoriteMerchants.request());
    },
  };
}
