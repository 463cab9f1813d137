import { translate } from '@/i18n/translate';
import type { MerchantPromoTier } from '@/model/merchant/merchant';
import { kFormatter } from '@/utils/number';

const getLeast = ({ metadata }: MerchantPromoTier) => metadata?.minOrderAmount ?? 0;

/** The current saving and the next one: "You just saved 10%! 15.000đ off". */
export function getTierText(tiers: readonly MerchantPromoTier[], totalPrice: number) {
  const next = tiers.findIndex((tier) => getLeast(tier) > totalPrice);
  const reached = tiers.at(Math.max(next, 0) - 1);
  const saved = reached && getLeast(reached) <= totalPrice ? getSavedText(reached) : '';
  return saved + (tiers[next]?.name ?? '');
}

function getSavedText({ discount }: MerchantPromoTier) {
  const { type, value } = discount ?? {};
  if (typeof value !== 'number') return '';
  if (type === 'PERCENT') return translate('merchant_saved_money', { amount: `${value}%` });
  return type === 'AMOUNT' ? translate('merchant_saved_money', { amount: kFormatter(value) }) : '';
}

/** The progress towards the last tier, from 0 to 1. */
export function getTierProgress(tiers: readonly MerchantPromoTier[], totalPrice: number) {
  const last = tiers.at(-1);
  const whole = last ? getLeast(last) : 0;
  return whole > 0 ? Math.min(totalPrice / whole, 1) : 0;
}
