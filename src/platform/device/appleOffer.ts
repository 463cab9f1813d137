import { isIOS } from '@/utils/system';

/** Reports whether to offer signing in with Apple, now and after each change. Only iPhones do. */
export function watchAppleOffer(onChange: (isOffered: boolean) => void) {
  onChange(isIOS);
  return () => undefined;
}
