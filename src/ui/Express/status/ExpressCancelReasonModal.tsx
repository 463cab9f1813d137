import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import { MAXIMUM_INPUT_LENGTH } from '@/model/express/form';
import { hideModal } from '@/platform/messages/actionSheet';
import { selectExpressConfigs } from '@/store/app/configs';
import { cancelBooking } from '@/store/express/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CancelReasons, useCancelReason } from '@/ui/Order/cancel/CancelReasons';

/** Asks for a reason and cancels the booking. */
export function ExpressCancelReasonModal({ bookingId }: { readonly bookingId: string }) {
  const dispatch = useDispatch();
  const { userCancelReasons = [] } = useSelector(selectExpressConfigs);
  const choice = useCancelReason('UCR_OTHERS');
  const reason = choice.ownReason ?? choice.chosenId;
  const submit = () => {
    if (!reason) return;
    dispatch(cancelBooking.request({ id: bookingId, reason }));
    hideModal();
  };
  return (
    <View style={styles.sheet}>
      <CancelReasons
        {...choice}
        reasons={userCancelReasons.map(({ id, message }) => ({ id, message: getOwnText(message) }))}
        maxLength={MAXIMUM_INPUT_LENGTH}
      />
      <AnimatedButton
        text={translate('submit_button')}
        testID="submit_cancel_reason"
        disabled={!reason}
        defaultBackgroundColor={ColorPalette.RED_400}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
