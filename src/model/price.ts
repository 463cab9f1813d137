import { translate } from '@/i18n/translate';
import { kFormatter, numberWithDot } from '@/utils/number';

/** An amount in đồng: "25.000đ". Nothing for one that isn't known. */
export function getPriceText(amount?: number) {
  const n = numberWithDot(amount);
  return n && translate('dish_price_currency', { n });
}

/** A discount as a small label: "20%", "-15K", "Free". */
export function makeDishDiscountValueText(type: string | undefined, value = 0) {
  if (!(value > 0)) return '';
  if (type === 'PERCENT') return value === 100 ? translate('merchant_offers_free') : `${value}%`;
  return type === 'AMOUNT' ? `-${kFormatter(value)}` : '';
}
