import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { selectIsCheckoutLoading } from '@/store/checkout/checkout';
import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useSelector } from '@/store/hooks';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { goBackToReview } from '@/ui/GroupOrder/goBackToReview';
import { CheckoutBody } from './CheckoutBody';
import { CheckoutFooter } from './footer/CheckoutFooter';
import { useCheckoutVisit } from './useCheckoutVisit';
import { useRefreshOffer } from './useRefreshOffer';
import { useTrackCheckout } from './useTrackCheckout';

/** The basket of one merchant, priced by the service, ready to be ordered. */
export function CheckoutScreen() {
  const { merchantId: asked } = useRouteParams<'Basket'>();
  const current = useSelector((state) => selectCheckoutMerchantId(state, asked));
  // After the order the basket is empty while the screen is still closing, so the merchant is kept here.
  const [merchantId] = useState(current);
  const isLoading = useSelector(selectIsCheckoutLoading);
  const validate = useCheckoutVisit(merchantId);
  useRefreshOffer(validate);
  useTrackCheckout(merchantId);
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));

  return (
    <Screen title={translate('order_title')} onLeave={isGroupOrder ? () => goBackToReview(merchantId) : undefined} dim isLoading={isLoading}>
      <CheckoutBody merchantId={merchantId} />
      <CheckoutFooter merchantId={merchantId} onRetry={validate} />
    </Screen>
  );
}
