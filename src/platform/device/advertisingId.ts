import { getAdvertisingId as getNativeId } from 'expo-tracking-transparency';

/** The id of this phone for advertisers; empty unless the customer allows it. */
export function getAdvertisingId() {
  try {
    return getNativeId() ?? '';
  } catch {
    // An Android phone without Google's services has none.
    return '';
  }
}
