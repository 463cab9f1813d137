import { Linking } from 'react-native';
import { mayLeaveApp } from '@/platform/addresses';
import { tellFailure } from '@/platform/messages/tellFailure';

/** Schemes that would run code, read files or send data without TLS, rather than open another app. */
const unsafe = ['javascript', 'data', 'file', 'intent', 'blob', 'content', 'about', 'http'];

const isAppLink = (url: string) => {
  const [, scheme] = /^([a-z][a-z\d+.-]*):/i.exec(url) ?? [];
  return scheme !== undefined && !unsafe.includes(scheme.toLowerCase());
};

/** Opens another company's page, or its app if the phone has it. */
export async function openPartner(url: string) {
  if (mayLeaveApp(url) || isAppLink(url)) await Linking.openURL(url).catch(() => tellFailure());
}
