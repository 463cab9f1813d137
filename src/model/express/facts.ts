import { getOwnText } from '@/i18n/ownText';
import type { ExpressBooking } from '@/model/express/booking';
import { getPaidText } from '@/model/payment/display';

/** One line with the price, the payment method and the delivery type of a parcel. */
export const getBookingFacts = ({ totalPrice, payment, serviceTypeName }: ExpressBooking) =>
  [getPaidText(totalPrice, payment, true), getOwnText(serviceTypeName)].filter(Boolean).join(' • ');
