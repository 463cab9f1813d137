export const getDeviceUniqueId = async () => 'phone-1';
export const system = { name: 'Android', version: '16' };
