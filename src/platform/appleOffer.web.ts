import { askVendor } from '@/platform/vendors/askVendor';
import { afterFirstScreen } from './firstScreen';
import { onVendorEvent } from './vendorEvents';

/** In a browser it can be turned on at the desk. */
export function watchAppleOffer(onChange: (isOffered: boolean) => void) {
  afterFirstScreen.then(() => askVendor<boolean>('identities/apple/offer')).then(onChange, () => undefined);
  return onVendorEvent('appleOffer', onChange);
}
