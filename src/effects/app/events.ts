import { select } from 'typed-redux-saga';
import type { TrackingEvent } from '@/model/app/analytics';
import { toQueryCoordinates } from '@/model/coordinates';
import { sendAllAnalyzeEvent, sendEvent } from '@/platform/vendors/analytics';
import { selectPosition } from '@/store/address/address';

/** Sends the events that a section of the service brings along. The app adds the customer's position. */
export function* sendTrackingEvents(events: readonly (TrackingEvent | null)[]) {
  const position = yield* select(selectPosition);
  const coordinates = position ? toQueryCoordinates(position) : 'Not available';
  for (const event of events) {
    if (!event) continue;
    const { eventName, platform, properties } = event;
    const lacksPlace = properties && 'coordinates' in properties && properties.coordinates == null;
    const filled = { ...properties, ...(lacksPlace && { coordinates }) };
    if (platform) sendAllAnalyzeEvent([platform], eventName, filled);
    else sendEvent(eventName, filled, { alsoBraze: true });
  }
}
