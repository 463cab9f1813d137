import { StyleSheet } from 'react-native';
import type { SavedCard } from '@/model/payment/method';
import { selectIsPaymentsDisabled, selectPaymentsVisible } from '@/store/app/paymentMethods';
import { useSelector } from '@/store/hooks';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { PaymentLine } from './PaymentLine';
import { SelectedCheckMark } from './SelectedCheckMark';

type Props = {
  readonly userCards: readonly SavedCard[];
  readonly selectedCard: SavedCard | null;
  readonly onPress: (card: SavedCard) => void;
};

export const getCardIcon = ({ payType }: SavedCard) => (payType === 'DC' ? 'Atm' : 'Card');

/** The saved cards to choose from. One whose gateway is switched off can't pay. */
export function SavedCardList({ userCards, selectedCard, onPress }: Props) {
  const disabled = useSelector(selectIsPaymentsDisabled);
  const visible = useSelector(selectPaymentsVisible);
  return userCards.map((card) => {
    const entry = card.gateway === 'ONEPAY' ? 'ONEPAY_CC' : 'CARD';
    const isActive = !disabled[entry] && visible[entry] === true;
    const isSelected = card.id === selectedCard?.id;
    return (
      <DataTouchable
        key={card.id}
        testID="payment_saved_cards_button"
        role="radio"
        aria-checked={isSelected}
        data={card}
        disabled={!isActive}
        onPress={onPress}
        style={[styles.row, !isActive && styles.inactive]}
      >
        <PaymentLine icon={getCardIcon(card)} title={card.cardNo} isSelected={isSelected}>
          <SelectedCheckMark isSelected={isSelected} />
        </PaymentLine>
      </DataTouchable>
    );
  });
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 12 },
  inactive: { opacity: 0.4 },
});
