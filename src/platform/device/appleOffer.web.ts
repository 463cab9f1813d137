import { afterFirstScreen } from '@/platform/screen/firstScreen';
import { askVendor } from '@/platform/vendors/askVendor';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';

/** In a browser it can be turned on at the desk. */
export function watchAppleOffer(onChange: (isOffered: boolean) => void) {
  afterFirstScreen.then(() => askVendor<boolean>('identities/apple/offer')).then(onChange, () => undefined);
  return onVendorEvent('appleOffer', onChange);
}
