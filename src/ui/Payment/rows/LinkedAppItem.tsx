import { StyleSheet } from 'react-native';
import { getPaymentMethodByType } from '@/model/payment/display';
import type { LinkedApp } from '@/model/payment/method';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { PaymentLine } from './PaymentLine';
import { PromotionLines } from './PromotionLines';
import { SelectedCheckMark } from './SelectedCheckMark';

type Props = {
  readonly linkedApp: LinkedApp;
  /** The service takes payments from this wallet now. */
  readonly isActive: boolean;
  readonly isSelected: boolean;
  readonly promotions?: readonly string[];
  readonly onPress: (linkedApp: LinkedApp) => void;
};

/** A linked wallet to choose. */
export const LinkedAppItem = ({ linkedApp, isActive, isSelected, promotions = [], onPress }: Props) => (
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
        icon={getPaymentMethodByType(linkedApp.name)?.icon}
        title={linkedApp.account}
        isSelected={isSelected}
        hasPromotion={promotions.length > 0}
      >
        <SelectedCheckMark isSelected={isSelected} />
      </PaymentLine>
    </DataTouchable>
    {isSelected && <PromotionLines promotions={promotions} />}
  </>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 12 },
  inactive: { opacity: 0.4 },
});
