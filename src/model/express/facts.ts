import { getOwnText } from '@/i18n/ownText';
import type { ExpressBooking } from '@/model/express/booking';
import { getPaymentMethodByData } from '@/model/payment/display';
import { getPriceText } from '@/model/price';

/** What a parcel costs, how that is paid, and which service brings it, in a line. */
export const getBookingFacts = ({ totalPrice = 0, payment, serviceTypeName }: ExpressBooking) =>
  `${getPriceText(totalPrice)} (${getPaymentMethodByData(payment, true)?.title ?? ''}) • ${getOwnText(serviceTypeName)}`;
