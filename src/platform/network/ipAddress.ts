import NetInfo from '@react-native-community/netinfo';

const UNKNOWN = '0.0.0.0';

/** The phone's address in its network, which card gateways require. */
export async function getIpAddress() {
  try {
    const { details } = await NetInfo.fetch();
    return String((details && 'ipAddress' in details && details.ipAddress) || UNKNOWN);
  } catch {
    return UNKNOWN;
  }
}
