import { translate } from '@/i18n/translate';
import { IMerchantAvailableType } from '@/model/merchant/merchant';
import { getMerchantOpeningHourInfo, IMerchantOpenHourDisplayType } from '@/model/merchant/openingHours';
import { toHourText } from '@/utils/date';

/** Why nothing can be ordered from a merchant, for a small label. */
export const getMerchantStatusText = (availability: IMerchantAvailableType) =>
  translate(availability === IMerchantAvailableType.MERCHANT_TOO_FAR ? 'merchant_faraway' : 'merchant_closed');

/** The same for the picture of a merchant in a list, which also tells when it opens soon. Nothing while it takes orders. */
export function getClosedText(merchant: Parameters<typeof getMerchantOpeningHourInfo>[0], now: Date) {
  if (merchant.checkAvailability === IMerchantAvailableType.MERCHANT_TOO_FAR) return translate('merchant_faraway');
  const { type, hour } = getMerchantOpeningHourInfo(merchant, now);
  if (type === IMerchantOpenHourDisplayType.OPENING_SOON) return translate('merchant_open_at', { openHour: toHourText(hour ?? 0) });
  const isClosed = type === IMerchantOpenHourDisplayType.CLOSED || type === IMerchantOpenHourDisplayType.TEMPORARY;
  return isClosed ? translate('merchant_closed') : '';
}
