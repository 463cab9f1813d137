import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { CommonError } from '@/model/errors';
import { afterTransition } from '@/platform/afterTransition';
import { selectUser } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getFavoriteMerchants, resetFavoriteMerchants } from '@/store/merchant/actions';
import { selectFavoriteMerchantListScreen } from '@/store/merchant/favoriteMerchantListScreen';

/** The customer's favourites for as long as their screen is open, renewed when it comes back and they have changed meanwhile. */
export function useFavorites() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const userId = useSelector(selectUser)?.id;
  const { latitude, longitude } = useSelector(selectPosition) ?? {};
  // The answer depends on who asks, and from where. Who isn't signed in is sent to the login once.
  const asker = userId ? `${userId} ${latitude} ${longitude}` : '';
  const list = useSelector(selectFavoriteMerchantListScreen);
  const load = () => void dispatch(getFavoriteMerchants.request());

  const answeredTo = useRef<string | null>(null);
  const renew = useEffectEvent((next: string) => {
    if (answeredTo.current === next && !list.isDataChange) return;
    answeredTo.current = next;
    load();
  });
  useEffect(() => (isFocused ? afterTransition(() => renew(asker)) : undefined), [isFocused, asker]);
  useEffect(() => () => void dispatch(resetFavoriteMerchants()), [dispatch]);

  // Who didn't want to sign in has no favourites; that is no error.
  return { list: list.error === CommonError.SESSION_ENDED ? { ...list, error: null } : list, load };
}
