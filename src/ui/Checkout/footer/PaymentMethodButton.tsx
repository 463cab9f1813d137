import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getCardDisplay, getPaymentMethodByType } from '@/model/payment/display';
import { type PaymentMethodTypes, type SavedCard, substrCardNumber } from '@/model/payment/method';
import { useSelector } from '@/store/hooks';
import { selectLinkedApp } from '@/store/payment/payment';
import { Icon } from '@/ui/commons/Icon';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly method: PaymentMethodTypes;
  readonly card: SavedCard | null;
  readonly isExpress?: boolean;
  /** This order can't be paid with the chosen method. */
  readonly isRefused?: boolean;
  readonly disabled?: boolean;
  /** Opens the choice of payment methods, if there is any. */
  readonly onPress?: () => void;
};

/** The chosen payment method, which opens the choice of another one. */
export function PaymentMethodButton({ method, card, isExpress = false, isRefused = false, disabled = false, onPress }: Props) {
  const account = useSelector((state) => selectLinkedApp(state, method))?.account;
  const savedCard = method === 'SAVED' ? card : null;
  const { icon, title = '' } = (savedCard ? getCardDisplay(savedCard) : getPaymentMethodByType(method, isExpress)) ?? {};
  const digits = substrCardNumber(savedCard?.cardNo ?? account);
  const payer = isExpress && payers[method];
  const fill = isRefused ? ColorPalette.GREY_400 : undefined;
  return (
    <Touchable testID="payment_method" disabled={disabled || !onPress} onPress={onPress} style={styles.button}>
      <Icon name={icon as IconName} width={24} height={24} fill={fill} />
      <View style={styles.title}>
        <IntroducedText title4Med BLACK GREY_400={isRefused} numberOfLines={1} intro={digits && title} text={digits || title} />
        {payer && (
          <Text caption2Reg GREY_600 numberOfLines={1}>
            {translate(payer)}
          </Text>
        )}
      </View>
      {isRefused && <Icon name="Exclamation" width={17} height={17} fill={ColorPalette.ORANGE_900} />}
      {onPress && <Icon name="Arrow" width={16} height={16} fill={fill} containerStyle={styles.arrow} />}
    </Touchable>
  );
}

/** A parcel can be paid in cash by the sender or the receiver. */
const payers: Partial<Record<PaymentMethodTypes, 'express.by_sender' | 'express.by_recipient'>> = {
  CASH: 'express.by_sender',
  CASH_BY_RECIPIENT: 'express.by_recipient',
};

const styles = StyleSheet.create({
  button: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
  arrow: { marginLeft: 'auto', transform: [{ rotate: '-90deg' }] },
});
