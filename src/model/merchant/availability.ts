import { translate } from '@/i18n/translate';
import { IMerchantAvailableType } from '@/model/merchant/merchant';

/** Why nothing can be ordered from a merchant, for a small label. */
export const getMerchantStatusText = (availability: IMerchantAvailableType) =>
  translate(availability === IMerchantAvailableType.MERCHANT_TOO_FAR ? 'merchant_faraway' : 'merchant_closed');
