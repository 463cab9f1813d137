import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { selectApplicableDeliveryType } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { DividerLine } from '@/ui/commons/DividerLine';
import { View } from '@/ui/commons/View';
import { RiderProfile } from './RiderProfile';

/** Only the riders of some delivery types can be followed on a map. */
type Props = ComponentProps<typeof RiderProfile> & { readonly deliveryType?: string };

/** The rider of an ongoing order or parcel. */
export function RiderSection({ deliveryType = '', onOpenLocation, ...profile }: Props) {
  const canTrack = useSelector(selectApplicableDeliveryType).includes(deliveryType);
  return (
    <View style={styles.section}>
      <DividerLine type="separator" />
      <View style={styles.rider}>
        <RiderProfile {...profile} onOpenLocation={canTrack ? onOpenLocation : undefined} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The tooltip of the location button lies over the next section.
  section: { zIndex: 1 },
  rider: { paddingHorizontal: 16, paddingVertical: 12 },
});
