import { isIOS } from '@/utils/system';

/** Opens the VNPAY wallet: it takes a payment's content, and the link by which it gives the customer back. */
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
