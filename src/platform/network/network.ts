import NetInfo from '@react-native-community/netinfo';

/** Calls the listener with the state of the connection, now and after each change. */
export const watchNetwork = (listener: (isConnected: boolean) => void) =>
  NetInfo.addEventListener(({ isConnected }) => isConnected !== null && listener(isConnected));
