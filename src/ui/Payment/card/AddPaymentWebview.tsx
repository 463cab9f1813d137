import { useRef } from 'react';
import { translate } from '@/i18n/translate';
import { readCardResult } from '@/model/payment/cardResult';
import { NavigationService } from '@/navigation/NavigationService';
import { isServicePage } from '@/platform/addresses';
import { useDispatch, useSelector } from '@/store/hooks';
import { getSavedPayments } from '@/store/payment/actions';
import { selectAddCardPage } from '@/store/payment/payment';
import { useBackPress } from '@/ui/commons/useBackPress';
import { CardPage } from './CardPage';

/** A gateway's page on which a card is saved without a payment. */
export function AddPaymentWebview() {
  const dispatch = useDispatch();
  const page = useSelector(selectAddCardPage);
  const isSaved = useRef(false);

  function showSaved() {
    dispatch(getSavedPayments.request());
    // The list of saved cards lies below both.
    NavigationService.dismiss('AddPaymentWebview');
    NavigationService.dismiss('AddPaymentMethodScreen');
  }
  const leave = () => (isSaved.current ? showSaved() : NavigationService.back());
  useBackPress(leave);

  return (
    <CardPage
      title={translate(page?.paymentMethod === 'ZALOPAY_NAPAS' ? 'addCard.titleDC' : 'addCard.titleIC')}
      leave="Back"
      uri={page?.redirectUrl}
      onLoadStart={(url) => {
        if (isServicePage(url) && readCardResult('ONEPAY', url).isPaid) isSaved.current = true;
      }}
      onDone={showSaved}
      onLeave={leave}
    />
  );
}
