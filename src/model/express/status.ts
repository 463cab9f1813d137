import { ExpressBookingStatus } from '@/model/express/booking';

const { DELIVERED, CANCELED, FAILED, DELETED } = ExpressBookingStatus;
const completed: readonly (string | undefined)[] = [DELIVERED, CANCELED, FAILED, DELETED];

/** Nothing happens to the parcel any more. */
export const isBookingCompleted = (status?: ExpressBookingStatus) => completed.includes(status);
