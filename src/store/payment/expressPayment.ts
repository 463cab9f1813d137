import type { ExpressBooking } from '@/model/express/booking';
import { createPaymentActions } from '@/store/payment/createPaymentActions';

/** How parcel bookings are paid. */
export const expressPayment = createPaymentActions<ExpressBooking>('[EXPRESS_PAYMENT]', '[EXPRESS]');
