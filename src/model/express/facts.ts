import { getOwnText } from '@/i18n/ownText';
import type { ExpressBooking } from '@/model/express/booking';
import { getPaymentMethodByData } from '@/model/payment/display';
import { getPriceText } from '@/model/price';

/** One line with the price, the payment method and the delivery type of a parcel. */
export function getBookingFacts({ totalPrice = 0, payment, serviceTypeName }: ExpressBooking) {
  const price = `${getPriceText(totalPrice)} (${getPaymentMethodByData(payment, true)?.title ?? ''})`.replace(' ()', '');
  return [price, getOwnText(serviceTypeName)].filter(Boolean).join(' • ');
}
