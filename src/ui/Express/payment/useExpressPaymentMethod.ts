import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { updatePaymentMethod } from '@/store/app/actions';
import { selectPaymentCard } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectExpressPaymentCard, selectExpressPaymentMethod } from '@/store/payment/expressMethod';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { selectAreSavedPaymentsKnown } from '@/store/payment/payment';
import { selectPaymentScreenError } from '@/store/payment/paymentManagementScreen';

/**
 * The payment method for the next parcel. The whole app shares one choice: if parcels don't accept it, another method is chosen,
 * as soon as the saved payments have loaded. While another checkout is open above this one, its choice stays.
 */
export function useExpressPaymentMethod() {
  const dispatch = useDispatch();
  const method = useSelector(selectExpressPaymentMethod);
  const card = useSelector(selectExpressPaymentCard);
  const isChosen = useSelector((state) => selectPaymentMethodType(state) === method && selectPaymentCard(state)?.id === card?.id);
  const canTell = useSelector((state) => selectAreSavedPaymentsKnown(state) || selectPaymentScreenError(state) !== null);
  const isFocused = useIsFocused();

  const isWanted = isFocused && canTell && !isChosen && method !== 'POSTPAID';
  useEffect(() => {
    if (isWanted) dispatch(updatePaymentMethod({ paymentMethod: method, paymentCard: card }));
  }, [dispatch, isWanted, method, card]);
  return method;
}
