import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { PaymentMethodTypes } from '@/model/payment/method';
import { NavigationService } from '@/navigation/NavigationService';
import { canOfferUnlinked } from '@/platform/vendors/canPayBy';
import { selectStoredCardLimit } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { addDCCardLink, addICCardLink, refreshPaymentConfigs } from '@/store/payment/actions';
import { selectAddablePaymentMethodSection } from '@/store/payment/methods';
import { selectIsPaymentLoading, selectLinkedApps } from '@/store/payment/payment';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { AddableMethodCard } from './AddableMethodCard';
import { showPaymentAdded } from './showPaymentAdded';

/** Adds a card or wallet for later orders, without a payment. */
export function AddPaymentMethodScreen() {
  const dispatch = useDispatch();
  const linkedApps = useSelector(selectLinkedApps);
  const hasWallets = canOfferUnlinked('MOMO') || linkedApps.some(({ name }) => name === 'MOMO');
  const sections = useSelector(selectAddablePaymentMethodSection).filter(({ type }) => type !== 'APP' || hasWallets);
  const isLoading = useSelector(selectIsPaymentLoading);
  const limit = useSelector(selectStoredCardLimit);
  const [chosen, setChosen] = useState<PaymentMethodTypes | null>(null);
  useEffect(() => void dispatch(refreshPaymentConfigs.request()), [dispatch]);

  const greet = useEffectEvent((names: readonly PaymentMethodTypes[]) => {
    if (chosen && names.includes(chosen)) showPaymentAdded();
    setChosen(null);
  });
  useEffect(() => greet(linkedApps.map(({ name }) => name)), [linkedApps]);

  function confirm() {
    if (chosen === 'MOMO') NavigationService.navigate('MomoLink');
    if (chosen === 'IC') dispatch(addICCardLink.request());
    if (chosen === 'DC') dispatch(addDCCardLink.request());
  }

  return (
    <Screen title={translate('add_payment.add_new_payment_method')} leave="Close" dim isLoading={isLoading}>
      <ScrollView contentContainerStyle={styles.list}>
        {sections.map(({ title, type, data, reachLimit }) => (
          <View key={type}>
            <Text title4Med GREY_600 role="heading" style={styles.heading}>
              {title}
            </Text>
            <View style={styles.grid}>
              {data.map((tile) => (
                <AddableMethodCard
                  key={tile.paymentMethod?.method}
                  {...tile}
                  sectionType={type}
                  isSelected={chosen !== null && chosen === tile.paymentMethod?.method}
                  onPress={({ method }) => setChosen(method)}
                />
              ))}
            </View>
            {reachLimit && (
              <Text captionReg GREY_600 style={styles.note}>
                {translate('addCard.reachLimitError', { limit })}
              </Text>
            )}
          </View>
        ))}
      </ScrollView>
      <ButtonArea>
        <AnimatedButton testID="confirm_button" text={translate('confirm_button')} disabled={chosen === null} onPress={confirm} />
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 32 },
  heading: { paddingTop: 20, paddingBottom: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  note: { paddingTop: 12 },
});
