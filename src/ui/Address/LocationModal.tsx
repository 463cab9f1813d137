import { Modal, StyleSheet } from 'react-native';
import type { AddressEntry } from '@/model/address/address';
import { PermissionStatus } from '@/model/app/permission';
import { NavigationService } from '@/navigation/NavigationService';
import { openSettings } from '@/platform/device/permissions';
import { setUserAddressProperties } from '@/store/address/actions';
import { selectLocalAddressSectionData } from '@/store/address/addressScreen';
import { checkLocationPermission, updateAddress } from '@/store/app/actions';
import { selectLocationPermission } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { LocationPermissionSheet } from './LocationPermissionSheet';

type Props = {
  readonly isShowModal: boolean;
  /** Called with true if the phone should find the position. */
  readonly onClose?: (isToBeFound?: true) => void;
};

/** Asks for an address, above a screen that needs one. Each choice closes it. */
export function LocationModal({ isShowModal, onClose }: Props) {
  const dispatch = useDispatch();
  const isAllowed = useSelector(selectLocationPermission) === PermissionStatus.AUTHORIZED;
  const [recent] = useSelector(selectLocalAddressSectionData);

  function choose(address: AddressEntry) {
    dispatch(updateAddress({ address, eventType: 'search' }));
    dispatch(setUserAddressProperties(address));
    onClose?.();
  }

  return (
    <Modal visible={isShowModal} transparent animationType="fade">
      {/* A browser focuses the first element that can take the focus. With this one no choice looks selected. */}
      <View BLACK_BACKGROUND_RGB tabIndex={-1} style={styles.veil}>
        <LocationPermissionSheet
          recent={recent?.data[0]}
          onPressCurrentLocation={() => {
            onClose?.(true);
            if (isAllowed) dispatch(checkLocationPermission());
            else void openSettings('location');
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
