import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { getCardDisplay, getPaymentMethodByType } from '@/model/payment/display';
import type { LinkedApp, PaymentMethodTypes, SavedCard } from '@/model/payment/method';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn } from '@/store/account/auth';
import { updatePaymentMethod } from '@/store/app/actions';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectIsCardActive, selectIsWalletActive } from '@/store/app/paymentMethods';
import { useDispatch, useList, useSelector } from '@/store/hooks';
import { selectExpressPaymentCard, selectExpressPaymentMethod } from '@/store/payment/expressMethod';
import { selectPaymentMethodType, selectPromotionsByMethod } from '@/store/payment/methods';
import { selectLinkedApps, selectUserCards } from '@/store/payment/payment';
import { BottomPanel } from '@/ui/commons/BottomPanel';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { PaymentLine } from './rows/PaymentLine';

const logos: Partial<Record<PaymentMethodTypes, IconName>> = { MOMO: 'MomoLogo', VTP: 'VTP', ZALO: 'ZaloLogo' };

/** Shown when the chosen wallet or card doesn't have enough money: offers the other saved payments. */
export function PaymentBalanceModal() {
  const { isExpress } = useRouteParams<'PaymentBalanceModal'>();
  const { bottom } = useSafeAreaInsets();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const chooser = isExpress ? 'ExpressChoosePaymentScreen' : 'Payment';
  const logo = logos[useSelector(isExpress ? selectExpressPaymentMethod : selectPaymentMethodType)];
  return (
    <BottomPanel label={translate('payment_modal.title')}>
      {(close) => (
        <ScrollView contentContainerStyle={[styles.panel, { paddingBottom: 16 + bottom }]}>
          <Icon
            name="CloseInCircle"
            testID="close_button"
            accessibilityLabel={translate('alert.button.close')}
            width={20}
            height={20}
            noPadding
            hitSlop={12}
            onPress={close}
            containerStyle={styles.close}
          />
          {logo && <Icon name={logo} width={60} height={60} opacity={0.4} containerStyle={styles.logo} />}
          <Text title2Bold GREY_950 role="heading" style={styles.centred}>
            {translate('payment_modal.title')}
          </Text>
          <Text title4Reg GREY_600 style={styles.centred}>
            {translate('payment_modal.description')}
          </Text>
          {isLoggedIn && <OtherAccounts isExpress={isExpress} />}
          <OutlinedButton
            testID="other_payments"
            text={translate('payment_modal.button_see_other_payments')}
            onPress={() => NavigationService.replace(isLoggedIn ? chooser : 'Login')}
            style={styles.button}
          />
        </ScrollView>
      )}
    </BottomPanel>
  );
}

/** All saved payments that are accepted here, except the one that has failed. */
function OtherAccounts({ isExpress }: { readonly isExpress?: boolean }) {
  const dispatch = useDispatch();
  const method = useSelector(isExpress ? selectExpressPaymentMethod : selectPaymentMethodType);
  const chosenCard = useSelector(isExpress ? selectExpressPaymentCard : selectPaymentCard);
  const cards = useList((state) => selectUserCards(state).filter((card) => card.id !== chosenCard?.id && selectIsCardActive(state, card, isExpress)));
  const apps = useList((state) => selectLinkedApps(state).filter((app) => app.name !== method && selectIsWalletActive(state, app, isExpress)));
  const promotions = useSelector(selectPromotionsByMethod);
  if (cards.length + apps.length === 0) return null;

  const choose = (paymentMethod: PaymentMethodTypes, paymentCard?: SavedCard) => {
    dispatch(updatePaymentMethod({ paymentMethod, paymentCard }));
    NavigationService.back();
  };
  return (
    <>
      <Text title4Med GREY_600 style={styles.caption}>
        {translate('payment_modal.other_payments')}
      </Text>
      {cards.map((card) => (
        <DataTouchable key={card.id} data={card} onPress={(chosen: SavedCard) => choose('SAVED', chosen)} style={styles.row}>
          <PaymentLine method={getCardDisplay(card)} number={card.cardNo} />
        </DataTouchable>
      ))}
      {apps.map((app) => (
        <DataTouchable key={app.id} data={app} onPress={({ name }: LinkedApp) => choose(name)} style={styles.row}>
          <PaymentLine method={getPaymentMethodByType(app.name)} number={app.account} hasPromotion={promotions[app.name] !== undefined} />
        </DataTouchable>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16 },
  close: { alignSelf: 'flex-start' },
  logo: { alignSelf: 'center', marginBottom: 12 },
  centred: { marginBottom: 8, textAlign: 'center' },
  caption: { marginTop: 12 },
  row: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  button: { marginTop: 20 },
});
