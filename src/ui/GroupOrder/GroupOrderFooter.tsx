import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { areAllConfirmed, type GroupCart, type GroupCartMember, UserCartStatus } from '@/model/groupOrder/groupCart';
import { getPriceText } from '@/model/price';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly cart: GroupCart;
  readonly isHost: boolean;
  /** The customer's own dishes. */
  readonly own?: GroupCartMember;
  readonly isLoading: boolean;
  readonly onPress: () => void;
};

/** The main button: a host goes to the checkout, a guest confirms their dishes. */
export function GroupOrderFooter({ cart, isHost, own, isLoading, onPress }: Props) {
  const members = cart.groupUserDish;
  const confirmed = members.filter(({ status }) => status === UserCartStatus.CONFIRMED).length;
  const hasDishes = (own?.dishes.length ?? 0) > 0;
  const price = own?.discountedPrice ?? 0;
  const guestText = translate('group_order.button_confirm') + (price > 0 ? ` ${getPriceText(price)}` : '');
  return (
    <ButtonArea>
      {isHost && (
        <View style={styles.state}>
          <Icon name="CircleChecked" fill={areAllConfirmed(cart) ? ColorPalette.MINT_400 : ColorPalette.GREY_400} />
          <Text captionReg GREY_700 style={styles.stateText}>
            <Text captionMed GREY_950>
              {confirmed}/{members.length}
            </Text>{' '}
            {translate('group_order.members_confirmed')}
          </Text>
        </View>
      )}
      <AnimatedButton
        text={isHost ? translate('group_order.button_checkout') : guestText}
        disabled={isLoading || (!hasDishes && !(isHost && confirmed >= 2))}
        isLoading={isLoading}
        onPress={onPress}
      />
    </ButtonArea>
  );
}

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  stateText: { flexShrink: 1 },
});
