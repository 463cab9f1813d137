/** Browsers have no such id. */
export const getAdvertisingId = () => '';
