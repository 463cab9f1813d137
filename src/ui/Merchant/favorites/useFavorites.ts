import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { CommonError } from '@/model/errors';
import { afterTransition } from '@/platform/screen/afterTransition';
import { selectUser } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getFavoriteMerchants, resetFavoriteMerchants } from '@/store/merchant/actions';
import { selectFavoriteMerchantListScreen } from '@/store/merchant/favoriteMerchantListScreen';
import { useOnLeave } from '@/ui/commons/useOnLeave';

/** The customer's favourites while their screen is open. They load again when the customer returns after a change. */
export function useFavorites() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const userId = useSelector(selectUser)?.id;
  const { latitude, longitude } = useSelector(selectPosition) ?? {};
  // The list loads again for another customer or address. A guest is taken to the login once.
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
  useOnLeave(() => dispatch(resetFavoriteMerchants()));

  // A guest who has cancelled the login simply has no favourites; that isn't an error.
  return { list: list.error === CommonError.SESSION_ENDED ? { ...list, error: null } : list, load };
}
