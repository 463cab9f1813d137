export const getDeviceUniqueId = async () => 'phone-1';
