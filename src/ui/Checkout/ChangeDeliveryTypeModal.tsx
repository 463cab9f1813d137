import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { DeliveryType } from '@/model/merchant/merchant';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { useDispatch, useSelector } from '@/store/hooks';
import { setDeliveryType } from '@/store/merchant/actions';
import { useChosenDeliveryType, useMerchant } from '@/store/merchant/merchantScreen';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { BottomPanel } from '@/ui/commons/BottomPanel';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { DividerLine } from '@/ui/commons/DividerLine';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Text } from '@/ui/commons/Text';
import { useParamsBelow, useRouteParams } from '@/ui/commons/useRouteParams';
import { DeliveryTypeRow } from './DeliveryTypeRow';

/** The choice between delivery and self-pickup, above the merchant's page or the checkout. */
export function ChangeDeliveryTypeModal() {
  const dispatch = useDispatch();
  const { from } = useRouteParams<'ChangeDeliveryTypeModal'>();
  const { bottom } = useSafeAreaInsets();
  const merchantId = useMerchantBelow();
  const { deliveryType = DeliveryType.DELIVERY, allowSelfPickup = false } = useMerchant(merchantId) ?? {};
  const current = useChosenDeliveryType(merchantId);
  const [choice, setChoice] = useState(current);
  const isPickup = choice === DeliveryType.SELF_PICKUP;

  function save(close: () => void) {
    if (choice !== current) {
      dispatch(setDeliveryType({ merchantId, deliveryType: choice }));
      sendEvent('update delivery type', { deliveryTypeState: choice, from });
    }
    close();
  }

  return (
    <BottomPanel label={translate('merchant_pickup_modal.modal_title')}>
      {(close) => (
        <>
          <CustomNavigationBar
            transparent
            statusBar={{ hidden: true }}
            titleText={translate('merchant_pickup_modal.modal_title')}
            leftButton={<LeaveButton name="Close" onPress={close} />}
          />
          <ScrollView contentContainerStyle={styles.options}>
            <Heading text={translate('merchant_pickup_modal.section_title_select_order')} />
            <DeliveryTypeRow
              image="img_deliver_rider"
              title={translate('merchant_pickup_modal.type_delivery')}
              isSelected={!isPickup}
              onPress={() => isPickup && setChoice(deliveryType)}
            />
            <DividerLine type="separator" />
            <DeliveryTypeRow
              image={allowSelfPickup ? 'img_self_pickup' : 'img_self_pickup_disabled'}
              title={translate('merchant_pickup_modal.type_pickup')}
              description={translate('merchant_pickup_modal.type_pickup_description')}
              isSelected={isPickup}
              disabled={!allowSelfPickup}
              onPress={() => setChoice(DeliveryType.SELF_PICKUP)}
            />
            <Heading text={translate('merchant_pickup_modal.section_title_select_time')} />
            <DeliveryTypeRow title={translate('merchant_pickup_modal.time_asap')} isSelected />
            <DividerLine type="separator" />
            <DeliveryTypeRow
              title={translate('merchant_pickup_modal.time_schedule')}
              description={translate('merchant_pickup_modal.time_schedule_description')}
              disabled
            />
          </ScrollView>
          <AnimatedButton
            testID="save"
            text={translate('button.save')}
            onPress={() => save(close)}
            containerStyle={[styles.save, { marginBottom: bottom + 16 }]}
          />
        </>
      )}
    </BottomPanel>
  );
}

/** The route has no merchant parameter, so the merchant is taken from the screen below. */
function useMerchantBelow() {
  const ofCheckout = useSelector((state) => selectCheckoutMerchantId(state));
  return useParamsBelow('Merchant')?.merchantId ?? ofCheckout;
}

const Heading = ({ text }: { readonly text: string }) => (
  <Text title4Med GREY_600 role="heading" style={styles.heading}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  options: { paddingHorizontal: 16, paddingBottom: 16 },
  heading: { paddingTop: 16, paddingBottom: 4 },
  save: { height: 48, marginHorizontal: 16 },
});
