/** Browsers don't reveal their address. */
export const getIpAddress = async () => '0.0.0.0';
