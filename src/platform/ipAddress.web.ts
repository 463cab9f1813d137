/** A browser tells its address to nobody. */
export const getIpAddress = async () => '0.0.0.0';
