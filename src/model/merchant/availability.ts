import { translate } from '@/i18n/translate';
import { IMerchantAvailableType, type MerchantRecord } from '@/model/merchant/merchant';
import { getMerchantOpeningHourInfo, getOpeningStatus, getTodayPausingTime, IMerchantOpenHourDisplayType } from '@/model/merchant/openingHours';
import { toHourText } from '@/utils/date';

/** Why a merchant takes no orders, for a small label. */
export const getMerchantStatusText = (availability: IMerchantAvailableType) =>
  translate(availability === IMerchantAvailableType.MERCHANT_TOO_FAR ? 'merchant_faraway' : 'merchant_closed');

/** The same for a merchant's picture in a list, which also says when it opens soon. Undefined while it takes orders. */
export function getClosedText(merchant: Parameters<typeof getMerchantOpeningHourInfo>[0], now: Date) {
  if (merchant.checkAvailability === IMerchantAvailableType.MERCHANT_TOO_FAR) return translate('merchant_faraway');
  const { type, hour } = getMerchantOpeningHourInfo(merchant, now);
  if (type === IMerchantOpenHourDisplayType.OPENING_SOON) return translate('merchant_open_at', { openHour: toHourText(hour ?? 0) });
  const isClosed = type === IMerchantOpenHourDisplayType.CLOSED || type === IMerchantOpenHourDisplayType.TEMPORARY;
  return isClosed ? translate('merchant_closed') : '';
}

type OpeningNote = {
  readonly type: IMerchantOpenHourDisplayType;
  readonly text: string;
  /** Shown after the text: when the merchant opens or closes, if that is known. */
  readonly time: string;
};

/** The note on a merchant's page about its opening hours. Null while it is simply open. */
export function getOpeningNote(merchant: MerchantRecord, now: Date): OpeningNote | null {
  const { type, hour } = getOpeningStatus(merchant, now);
  const openHour = hour === null ? '' : toHourText(hour);
  switch (type) {
    case IMerchantOpenHourDisplayType.CLOSED:
      return { type, text: translate('merchant_closed'), time: openHour && translate('merchant_closed_open', { openHour }) };
    case IMerchantOpenHourDisplayType.CLOSING_SOON:
      return { type, text: translate('merchant_closing_soon'), time: openHour && ` ∙ ${translate('order_before')} ${openHour}` };
    case IMerchantOpenHourDisplayType.OPENING_SOON:
      return { type, text: translate('merchant_opening_soon'), time: openHour && ` ∙ ${openHour}` };
    case IMerchantOpenHourDisplayType.TEMPORARY:
      return { type, text: translate('merchant_temporary_closed'), time: getTodayPausingTime(merchant.pauseCanOrderTime) };
    default:
      return null;
  }
}
