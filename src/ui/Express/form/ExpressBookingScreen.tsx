import { ScrollView, StyleSheet } from 'react-native';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { NavigationService } from '@/navigation/NavigationService';
import { populateSenderInformation, resetExpress } from '@/store/express/actions';
import {
  selectDeliveryType,
  selectExpressIsLoading,
  selectExpressPackageType,
  selectExpressPackageWeight,
  selectIsExpressFormComplete,
} from '@/store/express/express';
import { selectExpressSubtotal } from '@/store/express/prices';
import { useDispatch, useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useOnLeave, useOnOpen } from '@/ui/commons/useOnLeave';
import { View } from '@/ui/commons/View';
import { AddOns } from '@/ui/Express/addOns/AddOns';
import { ExpressAddressCard } from '@/ui/Express/ExpressAddressCard';
import { BookingDeliveryTypeRow } from './BookingDeliveryTypeRow';
import { ItemView } from './ItemView';

const openSender = () => NavigationService.navigate('InputExpressDeliveryInfo', { showRecipient: false, showPackage: false });
const openRecipient = () => NavigationService.navigate('InputExpressDeliveryInfo', { showSender: false, showPackage: false });

/** The form for a parcel: sender, receiver, content, delivery type and price. */
export function ExpressBookingScreen() {
  const dispatch = useDispatch();
  const isLoading = useSelector(selectExpressIsLoading);
  useOnOpen(() => dispatch(populateSenderInformation()));
  useOnLeave(() => dispatch(resetExpress()));

  return (
    <Screen title={translate('express.delivery_details')} isLoading={isLoading} dim>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.ground} contentContainerStyle={styles.content}>
        <Heading title="express.delivery_information" />
        <View WHITE>
          <ExpressAddressCard borderWidth={0} onNavigationFromAddress={openSender} onNavigationToAddress={openRecipient} />
          <ItemView />
        </View>
        <Heading title="express.delivery_type" />
        <BookingDeliveryTypeRow />
        <Heading title="express.add_ons" />
        <AddOns />
      </ScrollView>
      <ButtonArea>
        <Subtotal />
        <ContinueButton />
      </ButtonArea>
    </Screen>
  );
}

const Heading = ({ title }: { readonly title: PlainTextKey }) => (
  <Text title4Med GREY_600 role="heading" style={styles.heading}>
    {translate(title)}
  </Text>
);

function Subtotal() {
  const price = getPriceText(useSelector(selectExpressSubtotal));
  return (
    <View {...useLiveText(price)} style={styles.subtotal}>
      <Text title4Reg GREY_700>
        {translate('common.subtotal')}
      </Text>
      <Text title2Bold GREY_950 testID="subtotal">
        {price || '–'}
      </Text>
    </View>
  );
}

/** Opens what is still missing in the form, or the checkout. */
function ContinueButton() {
  const isComplete = useSelector(selectIsExpressFormComplete);
  const hasPrice = useSelector(selectExpressSubtotal) !== undefined;
  const hasDeliveryType = useSelector(selectDeliveryType) !== null;
  const hasType = useSelector(selectExpressPackageType) !== null;
  const hasWeight = useSelector(selectExpressPackageWeight) !== null;

  function goOn() {
    if (isComplete) return NavigationService.navigate('ExpressCheckoutScreen');
    // Another delivery type may not carry the chosen weight: then only that is missing.
    const isWeightMissing = hasType && !hasWeight;
    NavigationService.navigate('InputExpressDeliveryInfo', { showSender: false, ...(isWeightMissing && { showRecipient: false }) });
  }
  return (
    <AnimatedButton
      testID="express_continue"
      text={translate(isComplete ? 'express.go_to_checkout' : 'express.enter_delivery_information')}
      disabled={!hasDeliveryType || !hasPrice}
      onPress={goOn}
    />
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  content: { paddingBottom: 24 },
  heading: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 10 },
  subtotal: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
