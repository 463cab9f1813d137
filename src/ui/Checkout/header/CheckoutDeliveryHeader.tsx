import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { resetCoupon } from '@/store/coupon/actions';
import { useDispatch } from '@/store/hooks';
import { useIsSelfPickup, useMerchant } from '@/store/merchant/merchantScreen';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { CheckoutAddressInfo } from './CheckoutAddressInfo';
import { CheckoutPickupInfo } from './CheckoutPickupInfo';

/** The delivery address, or the merchant's address for self-pickup. */
export function CheckoutDeliveryHeader({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const isPickup = useIsSelfPickup(merchantId);
  const isLoaded = useMerchant(merchantId) !== null;
  const wasPickup = useRef<boolean>(undefined);

  // Coupons are for either delivery or self-pickup, so a change removes the applied one.
  useEffect(() => {
    if (!isLoaded) return;
    if (wasPickup.current === !isPickup) dispatch(resetCoupon());
    wasPickup.current = isPickup;
  }, [dispatch, isLoaded, isPickup]);

  return (
    <View WHITE style={styles.header}>
      <Picture name={isPickup ? 'img_self_pickup' : 'img_deliver_rider'} width={48} height={48} />
      <View style={styles.words}>
        <Text captionReg GREY_600>
          {translate(isPickup ? 'delivery_title.pickup' : 'delivery_title.delivery')}
        </Text>
        {isPickup ? <CheckoutPickupInfo merchantId={merchantId} /> : <CheckoutAddressInfo />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 12, padding: 16 },
  words: { flex: 1, gap: 2 },
});
