import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DEFAULT_MAX_COD, DEFAULT_MIN_COD, EXPRESS_SURCHARGES } from '@/model/express/surcharges';
import { getPriceText } from '@/model/price';
import { hideModal } from '@/platform/messages/actionSheet';
import { useExpressSurcharges } from '@/store/app/configs';
import { updateCOD } from '@/store/express/actions';
import { selectExpressCODFee } from '@/store/express/prices';
import { useDispatch, useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { numberWithDot } from '@/utils/number';
import { AmountInputField } from './AmountInputField';

/** Sets the amount that the rider collects, within the service's limits. */
export function CODAmountSheet({ initialValue }: { readonly initialValue?: number }) {
  const dispatch = useDispatch();
  const { minAmount = DEFAULT_MIN_COD, maxAmount = DEFAULT_MAX_COD } = useExpressSurcharges(EXPRESS_SURCHARGES.EXPRESS_COD) ?? {};
  const [amount, setAmount] = useState(initialValue);
  const isGood = amount !== undefined && amount >= minAmount && amount <= maxAmount;

  function confirm() {
    dispatch(updateCOD(amount));
    hideModal();
  }
  return (
    <View style={styles.sheet}>
      <AmountInputField
        title={translate('express.amount_up_to_value', { value: numberWithDot(maxAmount) })}
        placeholder={translate('express.enter_cod_amount')}
        initialValue={initialValue}
        isWrong={amount !== undefined && !isGood}
        onValueChange={setAmount}
      />
      <Hint amount={amount} minAmount={minAmount} maxAmount={maxAmount} />
      <AnimatedButton testID="confirm_cod" text={translate('confirm_button')} disabled={!isGood} onPress={confirm} />
    </View>
  );
}

type HintProps = { readonly amount?: number; readonly minAmount: number; readonly maxAmount: number };

/** Explains why the amount isn't possible, or shows its fee. */
function Hint(range: HintProps) {
  const problem = getProblem(range);
  const fee = useSelector((state) => selectExpressCODFee(state, range.amount));
  const feeText = fee ? `+${getPriceText(fee)}` : '';
  return (
    <View {...useLiveText(problem ?? feeText)} style={styles.hint}>
      {problem ? (
        <Text captionReg RED_500>
          {problem}
        </Text>
      ) : feeText ? (
        <Text title4Reg GREY_700>
          {`${translate('service_fee')}: `}
          <Text title4Med GREY_950>
            {feeText}
          </Text>
        </Text>
      ) : null}
    </View>
  );
}

function getProblem({ amount, minAmount, maxAmount }: HintProps) {
  if (amount === undefined) return undefined;
  if (amount < minAmount) return translate('express.amount_must_be_at_least', { value: numberWithDot(minAmount) });
  return amount > maxAmount ? translate('express.amount_cant_be_over_value', { value: numberWithDot(maxAmount) }) : undefined;
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 16 },
  hint: { minHeight: 52, justifyContent: 'center' },
});
