import { askVendor } from '@/platform/vendors/askVendor';
import { afterFirstScreen } from './firstScreen';
import { onVendorEvent } from './vendorEvents';

/** A browser offers it when the desk says so. */
export function watchAppleOffer(onChange: (isOffered: boolean) => void) {
  afterFirstScreen.then(() => askVendor<boolean>('identities/apple/offer')).then(onChange, () => undefined);
  return onVendorEvent('appleOffer', onChange);
}
