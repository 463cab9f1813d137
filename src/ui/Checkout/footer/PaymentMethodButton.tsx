import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPaymentMethodByType } from '@/model/payment/display';
import type { PaymentMethodTypes, SavedCard } from '@/model/payment/method';
import { useSelector } from '@/store/hooks';
import { selectLinkedApp } from '@/store/payment/payment';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly method: PaymentMethodTypes;
  readonly card: SavedCard | null;
  readonly isExpress?: boolean;
  /** What is ordered can't be paid like that. */
  readonly isRefused?: boolean;
  readonly disabled?: boolean;
  /** Leads to another choice, where there is one. */
  readonly onPress?: () => void;
};

/** How it will be paid, and the way to another choice. */
export function PaymentMethodButton({ method, card, isExpress = false, isRefused = false, disabled = false, onPress }: Props) {
  const { icon, title } = usePaymentLabel(method, card, isExpress);
  const payer = isExpress && payers[method];
  const fill = isRefused ? ColorPalette.GREY_400 : undefined;
  return (
    <Touchable testID="payment_method" disabled={disabled || !onPress} onPress={onPress} style={styles.button}>
      <Icon name={icon as IconName} width={24} height={24} fill={fill} />
      <View style={styles.title}>
        <Text title4Med BLACK GREY_400={isRefused} numberOfLines={1}>
          {title}
        </Text>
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

/** Either end of a parcel's way can pay in cash. */
const payers: Partial<Record<PaymentMethodTypes, 'express.by_sender' | 'express.by_recipient'>> = {
  CASH: 'express.by_sender',
  CASH_BY_RECIPIENT: 'express.by_recipient',
};

/** A card or a linked wallet is known by its last digits. */
function usePaymentLabel(method: PaymentMethodTypes, card: SavedCard | null, isExpress: boolean) {
  const account = useSelector((state) => selectLinkedApp(state, method))?.account;
  if (method === 'SAVED') return { icon: card?.payType === 'DC' ? 'Atm' : 'Card', title: card?.cardNo.slice(-4) ?? '' };
  const { icon = '', title = '' } = getPaymentMethodByType(method, isExpress) ?? {};
  return { icon, title: account ? account.slice(-4) : title };
}

const styles = StyleSheet.create({
  button: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
  arrow: { marginLeft: 'auto', transform: [{ rotate: '-90deg' }] },
});
