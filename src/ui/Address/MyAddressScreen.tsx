import { translate } from '@/i18n/translate';
import { selectUsersAddressSectionData } from '@/store/address/addressScreen';
import { useSelector } from '@/store/hooks';
import { Screen } from '@/ui/commons/Screen';
import { AddressSectionList } from './AddressSectionList';

/** The addresses that the customer has saved. */
export const MyAddressScreen = () => (
  <Screen title={translate('my_address_title')}>
    <AddressSectionList sections={useSelector(selectUsersAddressSectionData)} />
  </Screen>
);
