import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useUsersAddressSectionData } from '@/store/address/addressScreen';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { View } from '@/ui/commons/View';
import { AddressSectionList } from './AddressSectionList';

/** The addresses that the customer has saved. */
export const MyAddressScreen = () => (
  <View GREY_100 style={styles.screen}>
    <CustomNavigationBar
      titleText={translate('my_address_title')}
      leftButton={<Icon name="Back" testID="button_back" onPress={NavigationService.back} />}
    />
    <AddressSectionList sections={useUsersAddressSectionData()} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
