import { getAdvertisingId as getNativeId } from 'expo-tracking-transparency';

/** The id of this phone for advertisers; empty unless the customer allows it. */
export const getAdvertisingId = () => getNativeId() ?? '';
