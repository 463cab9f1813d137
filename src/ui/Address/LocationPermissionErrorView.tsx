import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { hasSettings, openSettings } from '@/platform/device/permissions';
import { View } from '@/ui/commons/View';
import { LocationPermissionSheet } from './LocationPermissionSheet';
import { LocationSettingHintCard } from './LocationSettingHintCard';

/** Covers a screen that needs an address, when the app may not use the phone's position. */
export function LocationPermissionErrorView() {
  const [isHintShown, setIsHintShown] = useState(false);
  return (
    <View BLACK_BACKGROUND_RGB style={[StyleSheet.absoluteFill, styles.veil, isHintShown && styles.centred]}>
      {isHintShown ? (
        <LocationSettingHintCard onClose={() => setIsHintShown(false)} onOpenSettingButton={() => void openSettings('location')} />
      ) : (
        <LocationPermissionSheet
          onPressCurrentLocation={() => (hasSettings ? setIsHintShown(true) : void openSettings('location'))}
          onPressManualAddress={() => NavigationService.navigate('Address')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { justifyContent: 'flex-end' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
