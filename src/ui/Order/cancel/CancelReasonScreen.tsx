import { ScrollView } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectCancelReason, selectPickupCancelReason } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { putCancelReason } from '@/store/order/actions';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { CancelReasons, useCancelReason } from './CancelReasons';

const LONGEST = 150;

/** Asks why an order was cancelled. The customer can skip this. */
export function CancelReasonScreen() {
  const { orderId, deliveryType } = useRouteParams<'CancelReasonScreen'>();
  const dispatch = useDispatch();
  const reasons = useSelector(deliveryType === 'SELF_PICKUP' ? selectPickupCancelReason : selectCancelReason) ?? [];
  const choice = useCancelReason('OTHERS');

  const reason = choice.ownReason ?? reasons.find(({ id }) => id === choice.chosenId)?.message;
  const send = () => {
    if (!reason) return;
    dispatch(putCancelReason({ orderId, reason }));
    NavigationService.back();
  };

  return (
    <Screen title={translate('title.cancel_reason')} leave="Close" isSheet={false}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16 }}>
        <CancelReasons {...choice} reasons={reasons} maxLength={LONGEST} />
      </ScrollView>
      <ButtonArea>
        <AnimatedButton text={translate('cancel_order_button')} disabled={!reason} defaultBackgroundColor={ColorPalette.RED_400} onPress={send} />
      </ButtonArea>
    </Screen>
  );
}
