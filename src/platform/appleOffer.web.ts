import { askVendor } from '@/platform/vendors/askVendor';
import { onOutside } from './outside';

/** A browser offers it when the desk says so. */
export function watchAppleOffer(onChange: (isOffered: boolean) => void) {
  askVendor<boolean>('identities/apple/offer').then(onChange, () => undefined);
  return onOutside('appleOffer', onChange);
}
