import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import type { AddressEntry } from '@/model/address/address';
import { Icon } from '@/ui/commons/Icon';
import { glide } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { LocalButton } from './LocalButton';

type Props = {
  /** The newest recent address, if the customer may choose it. */
  readonly recent?: AddressEntry;
  readonly onPressCurrentLocation: () => void;
  readonly onPressRecentAddress?: (recent: AddressEntry) => void;
  readonly onPressManualAddress: () => void;
};

const HEIGHT = 480;

/** Asks for the delivery address. */
export function LocationPermissionSheet({ recent, onPressCurrentLocation, onPressRecentAddress, onPressManualAddress }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [distance] = useState(() => new Animated.Value(HEIGHT));
  useEffect(() => {
    glide(distance, 0, 260).start();
  }, [distance]);

  return (
    <Animated.View testID="location_sheet" style={[styles.sheet, { paddingBottom: bottom + 24, transform: [{ translateY: distance }] }]}>
      <Picture name="icon_location_ask" width={100} height={100} />
      <Text title1Bold GREY_900 style={styles.question}>
        {translate('location_permission.question')}
      </Text>
      <Text body1Reg GREY_600 style={styles.reason}>
        {translate(onPressRecentAddress ? 'location_permission.answer.description' : 'location_permission.answer.criteria_3')}
      </Text>
      <LocalButton
        title={translate('location_permission.button.allow')}
        subTitle={translate('location_permission.button.allowDesc')}
        picture={<Picture name="icon_union" width={20} height={20} />}
        onPress={onPressCurrentLocation}
      />
      {onPressRecentAddress && recent?.displayTitle && recent.address && (
        <LocalButton
          title={recent.displayTitle}
          subTitle={recent.address}
          picture={<Icon name="Refresh" width={20} height={20} />}
          onPress={() => onPressRecentAddress(recent)}
        />
      )}
      <LocalButton
        subTitle={translate('location_permission.button.enter')}
        picture={<Icon name="Search" width={20} height={20} />}
        onPress={onPressManualAddress}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 24, paddingHorizontal: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: ColorPalette.WHITE },
  question: { marginTop: 8 },
  reason: { marginTop: 4, marginBottom: 4 },
});
