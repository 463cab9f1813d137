import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getCardDisplay, getPaymentMethodByType } from '@/model/payment/display';
import { NavigationService } from '@/navigation/NavigationService';
import { selectLinkedAppLimit, selectStoredCardLimit } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { deleteLinkedApp, deleteUserCard, getSavedPayments } from '@/store/payment/actions';
import { type SavedPaymentsSection, selectSavedPaymentsSectionList } from '@/store/payment/methods';
import { selectPaymentScreenError, selectPaymentScreenIsLoading } from '@/store/payment/paymentManagementScreen';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { DividerLine } from '@/ui/commons/DividerLine';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Icon } from '@/ui/commons/Icon';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { PaymentLine } from './rows/PaymentLine';

const openAddScreen = () => NavigationService.navigate('AddPaymentMethodScreen');

/** The customer's saved cards and linked wallets, with buttons to add and delete them. */
export function PaymentManagementScreen() {
  const dispatch = useDispatch();
  const { isStack } = useRouteParams<'PaymentManagement'>();
  const sections = useSelector(selectSavedPaymentsSectionList);
  const isLoading = useSelector(selectPaymentScreenIsLoading);
  const error = useSelector(selectPaymentScreenError);
  const load = useLoadOnOpen(() => dispatch(getSavedPayments.request()));

  return (
    <Screen title={translate('title.payment_management')} isSheet={isStack} dim isLoading={isLoading} error={error} onRetry={load}>
      {sections.length > 0 ? (
        <ScrollView contentContainerStyle={styles.list}>
          {sections.map((section) => (
            <Section key={section.type} {...section} />
          ))}
          <DividerLine type="separator" />
          <DataTouchable testID="add_payment" disabled={isLoading} onPress={openAddScreen} style={styles.add}>
            <Icon name="Plus" width={24} height={24} fill={ColorPalette.MINT_400} />
            <Text title3Med MINT_500 style={styles.grows}>
              {translate('add_payment.add_new_payment_method')}
            </Text>
          </DataTouchable>
        </ScrollView>
      ) : (
        !isLoading && (
          <EmptyView
            imageUri="img_payment_cat"
            titleKey="empty.title.payment_management"
            textKey="empty.text.payment_management"
            buttonTextKey="empty.button.payment_management"
            onPress={openAddScreen}
          />
        )
      )}
    </Screen>
  );
}

function Section({ title, ...section }: SavedPaymentsSection) {
  const dispatch = useDispatch();
  const limit = useSelector(section.type === 'CARD' ? selectStoredCardLimit : selectLinkedAppLimit);
  const rows =
    section.type === 'CARD'
      ? section.data.map((card) => ({ id: card.id, method: getCardDisplay(card), number: card.cardNo, remove: () => deleteUserCard.request(card) }))
      : section.data.map((app) => ({
          id: app.id,
          method: getPaymentMethodByType(app.name),
          number: app.account,
          remove: () => deleteLinkedApp.request(app),
        }));
  return (
    <View>
      <View style={styles.heading}>
        <Text title4Med GREY_600 role="heading" style={styles.grows}>
          {title}
        </Text>
        <Text title4Med GREY_600 testID="count">
          {rows.length}/{limit}
        </Text>
      </View>
      {rows.map(({ id, method, number, remove }) => (
        <Fragment key={id}>
          <DividerLine type="separator" />
          <View style={styles.row}>
            <PaymentLine method={method} number={number}>
              <Icon
                name="Trash"
                testID="delete_button"
                accessibilityLabel={`${translate('common.delete')} ${method?.title ?? ''} ${number}`}
                width={24}
                height={24}
                fill={ColorPalette.GREY_400}
                noPadding
                hitSlop={12}
                onPress={() => void dispatch(remove())}
              />
            </PaymentLine>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 32 },
  heading: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8 },
  grows: { flex: 1 },
  row: { paddingHorizontal: 16, paddingVertical: 14 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 32, padding: 16 },
});
