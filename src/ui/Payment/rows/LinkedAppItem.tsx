import { StyleSheet } from 'react-native';
import { getPaymentMethodByType } from '@/model/payment/display';
import type { LinkedApp } from '@/model/payment/method';
import { selectIsWalletActive } from '@/store/app/paymentMethods';
import { useSelector } from '@/store/hooks';
import { selectPromotionsByMethod } from '@/store/payment/methods';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { PaymentLine } from './PaymentLine';
import { PromotionLines } from './PromotionLines';
import { SelectedCheckMark } from './SelectedCheckMark';

type Props = {
  readonly linkedApp: LinkedApp;
  readonly isSelected: boolean;
  /** The payment is for a parcel, not an order. */
  readonly isExpress?: boolean;
  readonly onPress: (linkedApp: LinkedApp) => void;
};

const noPromotions: readonly string[] = [];

/** A linked wallet that can be chosen. */
export function LinkedAppItem({ linkedApp, isSelected, isExpress, onPress }: Props) {
  const isActive = useSelector((state) => selectIsWalletActive(state, linkedApp, isExpress));
  const promotions = useSelector(selectPromotionsByMethod)[linkedApp.name] ?? noPromotions;
  return (
    <>
      <DataTouchable
        testID="linked_apps_button"
        role="radio"
        aria-checked={isSelected}
        data={linkedApp}
        disabled={!isActive}
        onPress={onPress}
        style={[styles.row, !isActive && styles.inactive]}
      >
        <PaymentLine
          method={getPaymentMethodByType(linkedApp.name)}
          number={linkedApp.account}
          isSelected={isSelected}
          hasPromotion={promotions.length > 0}
        >
          <SelectedCheckMark isSelected={isSelected} />
        </PaymentLine>
      </DataTouchable>
      {isSelected && <PromotionLines promotions={promotions} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 12 },
  inactive: { opacity: 0.4 },
});
