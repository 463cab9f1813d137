import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isLinkableMethod, type LinkedApp, type PaymentMethodTypes, type SavedCard } from '@/model/payment/method';
import { NavigationService } from '@/navigation/NavigationService';
import { canOfferUnlinked } from '@/platform/vendors/canPayBy';
import { selectStoredCardLimit } from '@/store/app/configs';
import { pressed } from '@/store/asyncAction';
import { selectIsUserCardsLoading } from '@/store/checkout/checkout';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLinkAccountViettelPay, getSavedPayments } from '@/store/payment/actions';
import { selectAreSavedPaymentsKnown, selectIsPaymentLoading, selectUserCards } from '@/store/payment/payment';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { LinkedAppItem } from './rows/LinkedAppItem';
import { PaymentMethodItem } from './rows/PaymentMethodItem';
import { SavedCardItem } from './rows/SavedCardItem';
import { usePaymentChoice } from './usePaymentChoice';

type Props = {
  /** The payment is for a parcel, not an order. */
  readonly isExpress?: boolean;
  /** The service's settings for payments. */
  readonly config: { readonly description?: string } | undefined;
  readonly currentMethod: PaymentMethodTypes;
  readonly linkedApps: readonly LinkedApp[];
  /** The methods besides the saved payments. */
  readonly methods: readonly PaymentMethodTypes[];
  readonly onSavingTurned?: (method: PaymentMethodTypes, value: boolean) => void;
  readonly onConfirmed?: (method: PaymentMethodTypes, card: SavedCard | null) => void;
};

/** The list of payment methods for the next order or parcel. The choice applies when it is confirmed. */
export function PaymentChooser({ isExpress, config, currentMethod, linkedApps, methods, onSavingTurned, onConfirmed }: Props) {
  const dispatch = useDispatch();
  useEffect(() => void (config && dispatch(pressed(getSavedPayments.request()))), [dispatch, config]);
  const isLoading = useSelector(selectIsPaymentLoading);
  const areCardsLoading = useSelector(selectIsUserCardsLoading);
  const areSavedPaymentsKnown = useSelector(selectAreSavedPaymentsKnown);
  const cards = useSelector(selectUserCards);
  const limit = useSelector(selectStoredCardLimit);

  const { method, card, saveChoices, hasReachedLimit, chooseCard, chooseMethod, turnSaving, confirm } = usePaymentChoice(currentMethod);
  const list = useRef<ScrollView>(null);
  const savesCard = method === 'IC' || method === 'ONEPAY_CC' || method === 'DC';
  const mustConnect = isLinkableMethod(method) && areSavedPaymentsKnown && !linkedApps.some(({ name }) => name === method);

  function choose(chosen: PaymentMethodTypes) {
    if (chosen === method) return;
    chooseMethod(chosen);
    // More options appear below the chosen row, so the list scrolls to them.
    setTimeout(() => list.current?.scrollToEnd(), 16);
  }

  return (
    <Screen title={translate('title.choose_payment')} leave="Close" leaveID="close_modal" dim isLoading={isLoading || areCardsLoading}>
      <ScrollView ref={list} contentContainerStyle={styles.list}>
        {cards.length + linkedApps.length > 0 && (
          <View style={styles.heading}>
            <Heading text={translate('payment_subtitle.saved_payment_methods')} />
            <Touchable testID="edit_payments" hitSlop={12} onPress={() => NavigationService.navigate('PaymentManagement')}>
              <Text title4Med MINT_500>
                {translate('payment_subtitle.edit_button')}
              </Text>
            </Touchable>
          </View>
        )}
        {cards.map((saved) => (
          <SavedCardItem key={saved.id} card={saved} isSelected={saved.id === card?.id} isExpress={isExpress} onPress={chooseCard} />
        ))}
        {linkedApps.map((linkedApp) => (
          <LinkedAppItem
            key={linkedApp.id}
            linkedApp={linkedApp}
            isSelected={method === linkedApp.name}
            isExpress={isExpress}
            onPress={({ name }) => chooseMethod(name)}
          />
        ))}
        <View style={styles.heading}>
          <Heading text={translate('payment_subtitle.payment')} />
        </View>
        {methods.filter(canOfferUnlinked).map((type, index) => (
          <PaymentMethodItem
            key={type}
            paymentMethodType={type}
            selectedMethod={method}
            saveChoices={saveChoices}
            showBorder={index > 0}
            isExpress={isExpress}
            onSelectedMethod={choose}
            onAutoSave={(of) => {
              const value = turnSaving(of);
              if (value !== undefined) onSavingTurned?.(of, value);
            }}
          />
        ))}
        {savesCard && hasReachedLimit && (
          <Text captionReg ORANGE_900 style={styles.note}>
            {translate('payment_card_save_maximum', { n: limit })}
          </Text>
        )}
        {config?.description ? (
          <Text captionReg GREY_600 style={styles.note}>
            {config.description}
          </Text>
        ) : null}
      </ScrollView>
      <ButtonArea>
        {mustConnect ? (
          <AnimatedButton
            testID="link_account_button"
            text={translate('connect_button')}
            disabled={isLoading}
            onPress={() => (method === 'VTP' ? dispatch(getLinkAccountViettelPay.request()) : NavigationService.navigate('MomoLink'))}
          />
        ) : (
          <AnimatedButton
            testID="confirm_button"
            text={translate('confirm_button')}
            onPress={() => {
              confirm();
              onConfirmed?.(method, card);
            }}
          />
        )}
      </ButtonArea>
    </Screen>
  );
}

const Heading = ({ text }: { readonly text: string }) => (
  <Text title4Med GREY_600 role="heading" style={styles.headingText}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  list: { paddingBottom: 32 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, padding: 16, paddingBottom: 4 },
  headingText: { flexShrink: 1 },
  note: { paddingHorizontal: 16, paddingTop: 12 },
});
