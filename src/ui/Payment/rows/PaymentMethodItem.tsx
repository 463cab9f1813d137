import { Text as NativeText, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPaymentMethodByType } from '@/model/payment/display';
import { getPaymentType, getSaveChoice, type PaymentMethodTypes, type SaveChoices } from '@/model/payment/method';
import { selectIsMethodActive } from '@/store/app/paymentMethods';
import { selectHasAdultDish } from '@/store/checkout/canOrder';
import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { useSelector } from '@/store/hooks';
import { useIsSelfPickup } from '@/store/merchant/merchantScreen';
import { selectPromotionsByMethod } from '@/store/payment/methods';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PAYMENT_TITLE_LEFT, PaymentLine } from './PaymentLine';
import { PromotionLines } from './PromotionLines';
import { SaveCardSwitch } from './SaveCardSwitch';
import { SelectedCheckMark } from './SelectedCheckMark';

type Props = {
  readonly paymentMethodType: PaymentMethodTypes;
  readonly selectedMethod: PaymentMethodTypes;
  readonly saveChoices: SaveChoices;
  /** Draws a line above the row. */
  readonly showBorder?: boolean;
  /** The payment is for a parcel, not an order. */
  readonly isExpress?: boolean;
  readonly onSelectedMethod: (method: PaymentMethodTypes) => void;
  readonly onAutoSave: (method: PaymentMethodTypes) => void;
};

const noPromotions: readonly string[] = [];

/** A payment method that can be chosen. The chosen one shows its promotions and options below. */
export function PaymentMethodItem({ paymentMethodType, selectedMethod, saveChoices, showBorder, isExpress, onSelectedMethod, onAutoSave }: Props) {
  const method = getPaymentMethodByType(paymentMethodType, isExpress);
  const isDisabled = !useSelector((state) => selectIsMethodActive(state, method && getPaymentType(method.method), isExpress));
  const warning = useCashWarning(paymentMethodType, isExpress);
  const promotions = useSelector(selectPromotionsByMethod)[paymentMethodType] ?? noPromotions;
  const isSelected = paymentMethodType === selectedMethod;
  const saveChoice = getSaveChoice(paymentMethodType);

  return (
    <View>
      {showBorder && <View GREY_200 style={styles.border} />}
      <DataTouchable
        testID="payment_cards_button"
        role="radio"
        aria-checked={isSelected}
        data={paymentMethodType}
        disabled={isDisabled}
        onPress={onSelectedMethod}
        style={styles.row}
      >
        <PaymentLine method={method} isSelected={isSelected} isGrey={warning !== undefined} hasPromotion={promotions.length > 0 && !isSelected}>
          {warning ? (
            <Icon name="Exclamation" width={17} height={17} fill={ColorPalette.ORANGE_900} />
          ) : (
            <SelectedCheckMark isSelected={isSelected} />
          )}
        </PaymentLine>
        {warning && (
          <Text captionReg GREY_500 style={styles.warning}>
            {warning}
          </Text>
        )}
        {isDisabled && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      </DataTouchable>
      {isSelected && saveChoice && (
        <View style={styles.below}>
          <SaveCardSwitch isCardSaveChecked={saveChoices[saveChoice]} method={paymentMethodType} onValueChange={onAutoSave} />
          {saveChoice !== 'icCardSaveChecked' && <DomesticCardNote />}
        </View>
      )}
      {isSelected && <PromotionLines promotions={promotions} />}
    </View>
  );
}

/** Why this order can't be paid in cash. The basket doesn't matter for a parcel. */
function useCashWarning(method: PaymentMethodTypes, isExpress = false) {
  const hasAdultDish = useSelector(selectHasAdultDish);
  const isPickup = useIsSelfPickup(useSelector((state) => selectCheckoutMerchantId(state)));
  if (method !== 'CASH' || isExpress) return undefined;
  if (hasAdultDish) return translate('payment_alcohol');
  return isPickup ? translate('payment_pickup_cash') : undefined;
}

const DomesticCardNote = () => (
  <Text captionReg GREY_500>
    {translate('payment_dc_card_description.0')}
    <NativeText style={styles.stressed}>{translate('payment_dc_card_description.1')}</NativeText>
    {translate('payment_dc_card_description.2')}
  </Text>
);

const styles = StyleSheet.create({
  border: { height: 1, marginHorizontal: 16 },
  row: { paddingHorizontal: 16, paddingVertical: 12 },
  warning: { marginLeft: PAYMENT_TITLE_LEFT },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  below: { gap: 4, paddingLeft: 16 + PAYMENT_TITLE_LEFT, paddingRight: 16, paddingBottom: 12 },
  stressed: { fontFamily: DSTypography.title4Med.fontFamily },
});
