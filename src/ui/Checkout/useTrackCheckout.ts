import { useEffect, useEffectEvent, useRef } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { checkLocationEnabled } from '@/platform/place/checkLocationEnabled';
import { sendEvent, sendScreen } from '@/platform/vendors/analytics';
import { InhouseMerchantEventNames, sendEventForInHouseMerchant } from '@/platform/vendors/salesEvents';
import { selectAddress } from '@/store/address/address';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { useSelector, useStore } from '@/store/hooks';
import { useMerchant } from '@/store/merchant/merchantScreen';
import { useRouteParams } from '@/ui/commons/useRouteParams';

/** Reports the visit to analytics, and the delivery fee for each address. */
export function useTrackCheckout(merchantId: string) {
  const merchant = useMerchant(merchantId);
  const params = useRouteParams<'Basket'>();

  const tellArrival = useEffectEvent(async () => {
    const location = await checkLocationEnabled();
    sendScreen('Basket', { ...params, isPartner: merchant?.isPartner, location, 'previous screen': NavigationService.getRouteBefore() });
  });
  const tellBrand = useEffectEvent(() => {
    if (!merchant) return;
    const items = merchant.dishes.map(({ id, name, category }) => ({ item_id: id, item_name: name, item_category: category }));
    const amplitude = { items, merchantId };
    const fb = { fb_content_id: merchantId, fb_currency: 'VND', fb_content: JSON.stringify(amplitude) };
    sendEventForInHouseMerchant(merchantId, InhouseMerchantEventNames.inhouseMerchantInitiateCheckout, { fb, amplitude });
  });
  useEffect(() => {
    void tellArrival();
    tellBrand();
  }, []);

  const address = useSelector(selectAddress);
  const validated = useSelector(selectValidatedOrder);
  const toldFor = useRef<typeof address>(undefined);
  const { getState } = useStore();
  const tellFee = useEffectEvent(() => {
    // Not the price of the checkout that this one has replaced.
    const priced = selectValidatedOrder(getState());
    if (!priced || toldFor.current === address) return;
    toldFor.current = address;
    const { fromAddress: from, fromLocation, toAddress: to, toLocation, deliveryDistance, deliveryFee, deliveryType } = priced;
    sendEvent('Delivery fee estimation', { from, fromLocation, to, toLocation, deliveryDistance, deliveryFee, deliveryType });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new price may be the first one for its address.
  useEffect(() => tellFee(), [validated]);
}
