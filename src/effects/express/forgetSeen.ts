import { put, select } from 'typed-redux-saga';
import type { ExpressBooking } from '@/model/express/booking';
import { isResultOf } from '@/model/express/bookingRequest';
import { getDocs, type Page } from '@/model/page';
import { NavigationService } from '@/navigation/NavigationService';
import { forgetSentBooking } from '@/store/express/actions';
import { selectSentBookings } from '@/store/express/sentBookings';

const lists: readonly unknown[] = ['OngoingOrderHistoryContainer', 'ExpressBookingHistoryScreen'];

/** A customer who reads the list knows that these parcels are on their way, so the next one is another one. */
export function* forgetSeen(page: Page<ExpressBooking>) {
  if (!lists.includes(NavigationService.getCurrentScreenName())) return;
  for (const sent of yield* select(selectSentBookings))
    if (getDocs(page).some((booking) => isResultOf(booking, sent))) yield* put(forgetSentBooking(sent));
}
