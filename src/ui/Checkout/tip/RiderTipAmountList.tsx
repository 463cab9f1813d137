import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { hideModal, showModal } from '@/platform/messages/actionSheet';
import { selectRiderTipConfigs } from '@/store/app/configs';
import { riderTips } from '@/store/checkout/riderTip';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { CustomTipAmountSheet } from './CustomTipAmountSheet';
import { RiderTipAmountChip } from './RiderTipAmountChip';

/** `isCustom`: the customer has typed it. */
export type Tip = { readonly amount: number; readonly isCustom: boolean };

type Props = {
  /** True for orders paid in cash, which can't have a tip. */
  readonly isDisabled: boolean;
  readonly chosen: Tip | null;
  readonly onChoose: (tip: Tip | null) => void;
};

/** Four amounts, and one for the customer to type. Pressing the chosen one removes the tip. */
export function RiderTipAmountList({ isDisabled, chosen, onChoose }: Props) {
  const { min, max } = useSelector(selectRiderTipConfigs).limitedAmount ?? {};
  const [typed, setTyped] = useState<number>();
  // A tip that isn't offered was typed before a reload of the page.
  const isOwnChosen = chosen !== null && (chosen.isCustom || !riderTips.some(({ amount }) => amount === chosen.amount));
  const own = typed ?? (isOwnChosen ? chosen.amount : undefined);
  if (isDisabled)
    return (
      <View GREY_150 style={styles.notice}>
        <Text captionReg GREY_600>
          {translate('rider_tip.not_allow_cash')}
        </Text>
      </View>
    );

  function takeOwn(amount: number) {
    setTyped(amount);
    onChoose({ amount, isCustom: true });
    hideModal();
  }
  const type = () =>
    showModal(<CustomTipAmountSheet defaultAmount={own} minAmount={min} maxAmount={max} onTipChanged={takeOwn} />, {
      title: translate('rider_tip.custom_amount_modal.title'),
    });

  return (
    <View style={styles.chips}>
      {riderTips.map(({ amount, icon }) => {
        const isSelected = !isOwnChosen && chosen?.amount === amount;
        return (
          <RiderTipAmountChip
            key={amount}
            amount={amount}
            icon={icon}
            isSelected={isSelected}
            onPress={() => onChoose(isSelected ? null : { amount, isCustom: false })}
          />
        );
      })}
      <RiderTipAmountChip
        amount={own}
        isSelected={isOwnChosen}
        onEdit={own === undefined ? undefined : type}
        onPress={own === undefined ? type : () => onChoose(isOwnChosen ? null : { amount: own, isCustom: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 8, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
});
