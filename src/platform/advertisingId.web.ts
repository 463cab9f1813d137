/** Browsers have none. */
export const getAdvertisingId = () => '';
