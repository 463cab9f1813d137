export const getAdvertisingId = () => 'advertising-1';
