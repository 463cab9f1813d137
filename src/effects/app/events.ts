import { select } from 'typed-redux-saga';
import type { TrackingEvent } from '@/model/app/analytics';
import { toQueryCoordinates } from '@/model/coordinates';
import { sendAllAnalyzeEvent, sendEvent } from '@/platform/analytics';
import { selectPosition } from '@/store/address/address';

/** Sends what the service has asked for with a section of a screen. It leaves the customer's place to the app. */
export function* sendTrackingEvents(events: readonly TrackingEvent[]) {
  const position = yield* select(selectPosition);
  const coordinates = position ? toQueryCoordinates(position) : 'Not available';
  for (const { eventName, platform, properties = {} } of events) {
    const isEmpty = 'coordinates' in properties && properties.coordinates == null;
    const filled = isEmpty ? { ...properties, coordinates } : properties;
    if (platform) sendAllAnalyzeEvent([platform], eventName, filled);
    else sendEvent(eventName, filled, { alsoBraze: true });
  }
}
