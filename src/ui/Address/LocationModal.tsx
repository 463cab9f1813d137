import { Modal, StyleSheet } from 'react-native';
import type { AddressEntry } from '@/model/address/address';
import { NavigationService } from '@/navigation/NavigationService';
import { openSettings } from '@/platform/permissions';
import { setUserAddressProperties } from '@/store/address/actions';
import { useLocalAddressSectionData } from '@/store/address/addressScreen';
import { updateAddress } from '@/store/app/actions';
import { useDispatch } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { LocationPermissionSheet } from './LocationPermissionSheet';

/** Asks for an address over a screen that can't do without one. Every choice closes it. */
export function LocationModal({ isShowModal, onClose }: { readonly isShowModal: boolean; readonly onClose?: () => void }) {
  const dispatch = useDispatch();
  const [recent] = useLocalAddressSectionData();

  function choose(address: AddressEntry) {
    dispatch(updateAddress({ address, eventType: 'search' }));
    dispatch(setUserAddressProperties(address));
    onClose?.();
  }

  return (
    <Modal visible={isShowModal} transparent animationType="fade">
      {/* A browser gives the focus to the first that takes it: not to a choice. */}
      <View BLACK_BACKGROUND_RGB tabIndex={-1} style={styles.veil}>
        <LocationPermissionSheet
          recent={recent?.data[0]}
          onPressCurrentLocation={() => {
            onClose?.();
            void openSettings();
          }}
          onPressRecentAddress={choose}
          onPressManualAddress={() => {
            onClose?.();
            NavigationService.navigate('Address');
          }}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'flex-end', outlineStyle: 'solid', outlineWidth: 0 },
});
