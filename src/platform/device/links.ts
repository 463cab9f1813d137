import { Linking } from 'react-native';
import { mayLeaveApp } from '@/platform/addresses';
import { tellFailure } from '@/platform/messages/tellFailure';

/** The link that has started the app, if there is one. */
export const getInitialUrl = () => Linking.getInitialURL();

/** Calls the listener for each link that is opened while the app runs. */
export function onUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Opens an address in the browser, the phone or another app; tells the customer if no app can open it. */
export async function openOutside(url: string) {
  if (mayLeaveApp(url)) await Linking.openURL(url).catch(() => tellFailure());
}
