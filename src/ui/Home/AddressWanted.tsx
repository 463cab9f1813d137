import type { PlainTextKey } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { EmptyView } from '@/ui/commons/EmptyView';

/** Shown when the screen needs an address, or another one. */
export const AddressWanted = ({ titleKey }: { readonly titleKey: PlainTextKey }) => (
  <EmptyView
    imageUri="img_prelocation_cat"
    titleKey={titleKey}
    textKey="location_null_text"
    buttonTextKey="express.select_delivery_address"
    onPress={() => NavigationService.navigate('Address')}
  />
);
