import { useEffect, useEffectEvent, useState } from 'react';
import { translate } from '@/i18n/translate';
import { getFailureText } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/alert';
import { useDispatch, useSelector } from '@/store/hooks';
import { getOngoingOrderList } from '@/store/order/actions';
import { selectOngoingOrder } from '@/store/order/ongoingOrder';

/** The orders under way, read anew when a screen opens. Says why they can't be read, and goes back. */
export function useOngoingOrders() {
  const dispatch = useDispatch();
  const { ids, isLoading, error } = useSelector(selectOngoingOrder);
  const [isAsked, setIsAsked] = useState(false);

  const ask = useEffectEvent(() => {
    // Whoever has led here may have asked already.
    if (!isLoading) dispatch(getOngoingOrderList.request());
    setIsAsked(true);
  });
  useEffect(() => ask(), []);

  const failure = isAsked && !isLoading ? error : null;
  useEffect(() => {
    const message = getFailureText(failure);
    if (!message) return;
    const isStillHere = NavigationService.markScreen();
    void alert({ message, buttons: [{ text: translate('alert.button.ok'), style: 'cancel' }] }).then(() => isStillHere() && NavigationService.back());
  }, [failure]);

  return { ids, isLoading: isLoading || !isAsked };
}
