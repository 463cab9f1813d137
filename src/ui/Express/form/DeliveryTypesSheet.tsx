import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getFailureText } from '@/model/errors';
import type { ExpressDeliveryOption } from '@/model/express/booking';
import { NavigationService } from '@/navigation/NavigationService';
import { hideModal } from '@/platform/messages/actionSheet';
import { retryEstimatedBooking, unshownDeliveryTypesPopup, updateExpressPackageWeight, updateServiceType } from '@/store/express/actions';
import { canCarry, selectDeliveryType, selectExpressError, selectExpressEstimatedBooking, selectExpressPackageWeight } from '@/store/express/express';
import { useDispatch, useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { bottomSpace } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { DeliveryOptionItem } from './DeliveryOptionItem';

/** The delivery types for the parcel with their prices, or the reason why there are none. */
export function DeliveryTypesSheet() {
  const dispatch = useDispatch();
  const stored = useSelector(selectDeliveryType);
  const weight = useSelector(selectExpressPackageWeight);
  const estimate = useSelector(selectExpressEstimatedBooking);
  const failure = getFailureText(useSelector(selectExpressError));
  const [pending, setPending] = useState<ExpressDeliveryOption | null>(stored);
  useLeaveWithoutType();

  function confirm() {
    if (pending && pending.id !== stored?.id) {
      dispatch(updateServiceType(pending));
      if (!canCarry(pending, weight)) dispatch(updateExpressPackageWeight(null));
    }
    hideModal();
  }

  if (failure)
    return (
      <View style={styles.sheet}>
        <Text title4Reg GREY_700 style={styles.text}>
          {failure}
        </Text>
        <AnimatedButton
          text={translate('retry_button')}
          onPress={() => {
            dispatch(retryEstimatedBooking());
            hideModal();
          }}
        />
      </View>
    );
  const options = estimate?.deliveryOptions ?? [];
  if (options.length === 0)
    return (
      <View style={styles.sheet}>
        <Text title3Med GREY_950 style={styles.text}>
          {translate('express.delivery_distance_is_too_long')}
        </Text>
        <Text title4Reg GREY_700 style={styles.text}>
          {translate('express.zorbin_express_has_no_suitable')}
        </Text>
        <Picture name="img_distance_too_far" width={192} style={styles.picture} />
        <AnimatedButton text={translate('express.gotcha')} onPress={hideModal} />
      </View>
    );
  return (
    <View role="radiogroup" style={styles.sheet}>
      {options.map((item) => (
        <DeliveryOptionItem key={item.id} item={item} isChosen={item.id === pending?.id} onChoose={setPending} />
      ))}
      <AnimatedButton
        testID="confirm_delivery_type"
        text={translate('common.confirm')}
        disabled={!pending}
        onPress={confirm}
        containerStyle={styles.button}
      />
    </View>
  );
}

/** Without a delivery type nothing can be booked, so closing the sheet leads back to the addresses. */
function useLeaveWithoutType() {
  const dispatch = useDispatch();
  const hasType = useSelector(selectDeliveryType) !== null;
  const isPriced = useSelector(selectExpressEstimatedBooking) !== null;
  const leave = useEffectEvent(() => {
    dispatch(unshownDeliveryTypesPopup());
    if (isPriced && !hasType && NavigationService.getCurrentScreenName() === 'ExpressBookingScreen') NavigationService.back();
  });
  useEffect(() => () => leave(), []);
}

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingTop: 4, paddingHorizontal: 16, paddingBottom: bottomSpace > 0 ? 0 : 16 },
  text: { textAlign: 'center' },
  picture: { alignSelf: 'center', marginVertical: 16 },
  button: { marginTop: 8 },
});
