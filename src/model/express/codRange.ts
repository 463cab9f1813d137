import { translate } from '@/i18n/translate';
import type { SurchargeRange } from '@/model/app/serverConfigs';
import { getPriceText } from '@/model/price';
import { numberWithDot } from '@/utils/number';

/** Describes the fee for collecting an amount in this range; riders collect at most `maxAmount`. */
export function getRangeText({ min, max, type, amount, maxFee }: SurchargeRange, maxAmount: number) {
  const fee = numberWithDot(amount);
  const to = max ? numberWithDot(max) : undefined;
  if (!min) {
    if (!to) return getPriceText(amount);
    return amount
      ? translate('express.amount_less_than_value_with_fee', { value: to, fee })
      : translate('express.amount_less_than_value_no_fee', { value: to });
  }
  const from = numberWithDot(min);
  if (type !== 'PERCENT')
    return to
      ? translate('express.amount_from_to_fixed_fee', { min_value: from, max_value: to, fee })
      : translate('express.amount_from_value_fixed_fee', { value: from, fee });
  const share = { percentage: amount, max_fee: numberWithDot(maxFee ?? ((max || maxAmount) * amount) / 100) };
  return to
    ? translate('express.amount_from_to_percentage_fee', { min_value: from, max_value: to, ...share })
    : translate('express.amount_from_value_percentage_fee', { value: from, ...share });
}
