import { StyleSheet } from 'react-native';
import { getPaymentMethodByType } from '@/model/payment/display';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectIsCashRefused } from '@/store/checkout/canOrder';
import { useSelector } from '@/store/hooks';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { selectLinkedApp } from '@/store/payment/payment';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly disabled: boolean; readonly onPress: () => void };

/** How the order will be paid, and the way to another choice. */
export function PaymentMethodButton({ disabled, onPress }: Props) {
  const { icon, title } = usePaymentLabel();
  const isRefused = useSelector(selectIsCashRefused);
  const canChoose = NavigationService.canOpen('Payment');
  const fill = isRefused ? ColorPalette.GREY_400 : undefined;
  return (
    <Touchable testID="payment_method" disabled={disabled || !canChoose} onPress={onPress} style={styles.button}>
      <Icon name={icon as IconName} width={24} height={24} fill={fill} />
      <Text title4Med BLACK GREY_400={isRefused} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {isRefused && <Icon name="Exclamation" width={17} height={17} fill={ColorPalette.ORANGE_900} />}
      {canChoose && <Icon name="Arrow" width={16} height={16} fill={fill} containerStyle={styles.arrow} />}
    </Touchable>
  );
}

/** A card or a linked wallet is known by its last digits. */
function usePaymentLabel() {
  const method = useSelector(selectPaymentMethodType);
  const card = useSelector(selectPaymentCard);
  const account = useSelector((state) => selectLinkedApp(state, method))?.account;
  if (method === 'SAVED') return { icon: card?.payType === 'IC' ? 'Card' : 'Atm', title: card?.cardNo.slice(-4) ?? '' };
  const { icon = '', title = '' } = getPaymentMethodByType(method) ?? {};
  return { icon, title: account ? account.slice(-4) : title };
}

const styles = StyleSheet.create({
  button: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
  arrow: { marginLeft: 'auto', transform: [{ rotate: '-90deg' }] },
});
