import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import { CommonError, getFailureText } from '@/model/errors';
import { showModal } from '@/platform/messages/actionSheet';
import { retryEstimatedBooking } from '@/store/express/actions';
import {
  selectDeliveryType,
  selectExpressError,
  selectExpressEstimatedBooking,
  selectExpressIsLoading,
  selectShowDeliveryTypesPopup,
} from '@/store/express/express';
import { useDispatch, useSelector } from '@/store/hooks';
import { Pulsing } from '@/ui/commons/Pulsing';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';
import { View } from '@/ui/commons/View';
import { ExpressRow } from '@/ui/Express/ExpressRow';
import { DeliveryTypesSheet } from './DeliveryTypesSheet';

/** Shows the form for a moment before the sheet covers it, in milliseconds. */
const PAUSE = 300;

/** The chosen delivery type. If there are several or none, the sheet opens by itself. */
export function BookingDeliveryTypeRow() {
  const dispatch = useDispatch();
  const isLoading = useSelector(selectExpressIsLoading);
  const estimate = useSelector(selectExpressEstimatedBooking);
  const hasChoice = Boolean(estimate?.deliveryOptions?.length);
  const open = () => showModal(<DeliveryTypesSheet />, { title: hasChoice ? translate('express.choose_delivery_type') : undefined });
  // The sheet must not cover another screen.
  const isInFront = useIsFocused();
  const isWanted = useSelector(selectShowDeliveryTypesPopup) && isInFront;
  const openByItself = useEffectEvent(open);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => openByItself(), PAUSE);
    return () => clearTimeout(timer);
  }, [isWanted]);

  const type = useSelector(selectDeliveryType);
  const error = useSelector(selectExpressError);
  const failure = getFailureText(error);
  const priceAnew = () => void dispatch(retryEstimatedBooking());
  useRetryOnReturn(priceAnew, error === CommonError.NETWORK_FAILED, isInFront);

  if (failure)
    return (
      <ExpressRow icon="Scooter" title={failure} isProblem testID="delivery_type" onPress={priceAnew}>
        <Text title4Med MINT_500>
          {translate('retry_button')}
        </Text>
      </ExpressRow>
    );
  if (!estimate) return isLoading ? <Placeholder /> : null;
  if (type)
    return (
      <ExpressRow icon="Scooter" title={getOwnText(type.name)} testID="delivery_type" onPress={open}>
        <Text captionReg GREY_600>
          {getOwnText(type.description)}
        </Text>
      </ExpressRow>
    );
  if (hasChoice) return <ExpressRow icon="Scooter" title={translate('express.choose_delivery_type')} testID="delivery_type" onPress={open} />;
  return (
    <ExpressRow icon="Scooter" title={translate('express.no_suitable_delivery_type')} isProblem testID="delivery_type" onPress={open}>
      <Text captionReg GREY_600>
        {translate('express.delivery_distance_is_too_long')}
      </Text>
    </ExpressRow>
  );
}

const Placeholder = () => (
  <View WHITE style={styles.placeholder}>
    <Pulsing style={[styles.shape, { width: 20 }]} />
    <View style={styles.lines}>
      <Pulsing style={[styles.shape, { width: 165 }]} />
      <Pulsing style={[styles.shape, { width: 177 }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  placeholder: { flexDirection: 'row', gap: 12, padding: 16 },
  lines: { gap: 4 },
  shape: { height: 18, borderRadius: 8, backgroundColor: ColorPalette.GREY_LOADING_CONTENT_BACKGROUND },
});
