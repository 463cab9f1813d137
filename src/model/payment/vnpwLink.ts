import { isIOS } from '@/utils/system';

/** The link that opens the VNPAY wallet, with the payment's content and the link back to the app. */
export function makeVnpwLink({
  content,
  callback,
  isForIOS = isIOS,
}: {
  readonly content: string;
  readonly callback: string;
  readonly isForIOS?: boolean;
}) {
  const [base, query] = `f5smartaccount://${isForIOS ? '' : 'view?data='}${content}`.split(/\?(.*)/s);
  const parameters = new URLSearchParams(query);
  parameters.set(isForIOS ? 'callbackurl' : 'newcallbackurl', callback);
  return `${base}?${parameters}`;
}
