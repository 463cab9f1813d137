import { Linking } from 'react-native';
import { mayLeaveApp } from './addresses';

/** The link that has started the app, if one has. */
export const getInitialUrl = () => Linking.getInitialURL();

/** Tells each link that is opened while the app runs. */
export function onUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Hands an address to the browser, the phone or another app; what nobody can open is ignored. */
export async function openOutside(url: string) {
  if (mayLeaveApp(url)) await Linking.openURL(url).catch(() => undefined);
}
