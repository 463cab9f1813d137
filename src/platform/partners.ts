import { Linking } from 'react-native';
import { mayLeaveApp } from './addresses';

/** What would run inside an app, or read from the phone, rather than open another app. */
const unsafe = ['javascript', 'data', 'file', 'intent', 'blob', 'content', 'about', 'http'];

const isAppLink = (url: string) => {
  const [, scheme] = /^([a-z][a-z\d+.-]*):/i.exec(url) ?? [];
  return scheme !== undefined && !unsafe.includes(scheme.toLowerCase());
};

/** Opens the page of another company, or its app where the phone has it. */
export async function openPartner(url: string) {
  if (mayLeaveApp(url) || isAppLink(url)) await Linking.openURL(url).catch(() => undefined);
}
