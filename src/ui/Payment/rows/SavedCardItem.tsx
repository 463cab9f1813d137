import { StyleSheet } from 'react-native';
import { getCardDisplay } from '@/model/payment/display';
import type { SavedCard } from '@/model/payment/method';
import { selectIsCardActive } from '@/store/app/paymentMethods';
import { useSelector } from '@/store/hooks';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { PaymentLine } from './PaymentLine';
import { SelectedCheckMark } from './SelectedCheckMark';

type Props = {
  readonly card: SavedCard;
  readonly isSelected: boolean;
  /** The payment is for a parcel, not an order. */
  readonly isExpress?: boolean;
  readonly onPress: (card: SavedCard) => void;
};

/** A saved card that can be chosen, unless its gateway is switched off. */
export function SavedCardItem({ card, isSelected, isExpress, onPress }: Props) {
  const isActive = useSelector((state) => selectIsCardActive(state, card, isExpress));
  return (
    <DataTouchable
      testID="payment_saved_cards_button"
      role="radio"
      aria-checked={isSelected}
      data={card}
      disabled={!isActive}
      onPress={onPress}
      style={[styles.row, !isActive && styles.inactive]}
    >
      <PaymentLine method={getCardDisplay(card)} number={card.cardNo} isSelected={isSelected}>
        <SelectedCheckMark isSelected={isSelected} />
      </PaymentLine>
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 12 },
  inactive: { opacity: 0.4 },
});
