import { getAdvertisingId as getNativeId } from 'expo-tracking-transparency';

/** By which advertisers know the phone; empty unless the customer lets them. */
export const getAdvertisingId = () => getNativeId() ?? '';
