import type { PaymentMethodConfig } from '@/model/app/serverConfigs';
import { PaymentMethodTypes } from '@/model/payment/method';

type Circumstances = {
  readonly userId?: string;
  /** Card payments go through the OnePay gateway. */
  readonly isOnePay: boolean;
  /** The phone supports Apple Pay. */
  readonly hasApplePay: boolean;
};

const onlyCash: readonly PaymentMethodTypes[] = [PaymentMethodTypes.CASH];

const isListed = ({ userWhitelist = [] }: PaymentMethodConfig, userId?: string) => userId !== undefined && userWhitelist.includes(userId);

/** The methods offered at checkout, in the service's order. */
export function getPaymentMethodInfos(entries: readonly PaymentMethodConfig[], { userId, isOnePay, hasApplePay }: Circumstances) {
  if (entries.length === 0) return onlyCash;
  const napas = entries.find(({ name }) => name === 'ZALOPAY_NAPAS');
  const isNapasOn = napas !== undefined && (isListed(napas, userId) || (napas.isActive === true && napas.isVisible === true));

  return entries.flatMap((entry): readonly PaymentMethodTypes[] => {
    if (entry.name === 'ONEPAY_AP') return hasApplePay && (entry.isVisible || isListed(entry, userId)) ? ['ONEPAY_AP'] : [];
    if (entry.name === 'ZALOPAY_NAPAS') return isNapasOn || entry.isVisible ? ['ZALOPAY_NAPAS'] : [];
    // If payments through Napas are on, domestic cards use that instead.
    if (entry.name === 'CARD' && entry.isVisible) return [...(isNapasOn ? [] : (['DC'] as const)), ...(isOnePay ? [] : (['IC'] as const))];
    return getCommonOffer(entry, isOnePay);
  });
}

/** The methods for a parcel, in the service's order. A visible Apple Pay can be limited to some customers. */
export function getExpressPaymentMethodInfos(entries: readonly PaymentMethodConfig[], { userId, isOnePay, hasApplePay }: Circumstances) {
  if (entries.length === 0) return onlyCash;
  return entries.flatMap((entry): readonly PaymentMethodTypes[] => {
    const isForAll = entry.isVisible && !entry.userWhitelist?.length;
    if (entry.name === 'ONEPAY_AP') return hasApplePay && (isForAll || isListed(entry, userId)) ? ['ONEPAY_AP'] : [];
    if (entry.name === 'CARD' && entry.isVisible) return isOnePay ? ['DC'] : ['DC', 'IC'];
    return getCommonOffer(entry, isOnePay);
  });
}

function getCommonOffer({ name, isVisible }: PaymentMethodConfig, isOnePay: boolean): readonly PaymentMethodTypes[] {
  if (!isVisible || !name || !(name in PaymentMethodTypes)) return [];
  return name === 'ONEPAY_CC' && !isOnePay ? [] : [name as PaymentMethodTypes];
}
