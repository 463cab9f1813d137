import NetInfo from '@react-native-community/netinfo';

/** Calls back with the state of the connection now, and at each change of it. */
export const watchNetwork = (listener: (isConnected: boolean) => void) =>
  NetInfo.addEventListener(({ isConnected }) => isConnected !== null && listener(isConnected));
