import { isIOS } from '@/utils/system';

/** Sign in with Apple is for iPhones: tells whether to offer it here, now and whenever that changes. */
export function watchAppleOffer(onChange: (isOffered: boolean) => void) {
  onChange(isIOS);
  return () => undefined;
}
