import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Failure } from '@/model/errors';
import { EmptyView } from './EmptyView';
import { ErrorView } from './ErrorView';
import { FrameSequence, loadingImages } from './FrameSequence';
import { Later } from './Later';
import { View } from './View';

type Props = {
  readonly isLoading?: boolean;
  readonly error?: Failure | null;
  readonly onErrorPress?: () => void;
  readonly locationAvailable?: {
    readonly isNotLocationAvailable?: boolean;
    /** Where the customer wants to eat. */
    readonly address?: { readonly lat: number; readonly lng: number } | null;
    /** Asks the service to come to a place. */
    readonly requestNewArea?: (lat: number, lng: number) => void;
  };
  readonly children?: ReactNode;
};

/** Nobody needs a picture to pass it, and drawing one would only make it longer. */
const SHORT_WAIT = 400;

/** A home screen's content, or what stands in its way. */
export function HomeLoadingView({ isLoading, error, onErrorPress, locationAvailable = {}, children }: Props) {
  if (isLoading) {
    return (
      <View style={[styles.area, styles.centred]}>
        <Later milliseconds={SHORT_WAIT}>
          <View BLACK_BORDER_RGB style={styles.badge}>
            <FrameSequence {...loadingImages} />
          </View>
        </Later>
      </View>
    );
  }
  if (error != null) return <ErrorView error={error} onPress={onErrorPress} />;
  if (locationAvailable.isNotLocationAvailable) {
    const { address, requestNewArea } = locationAvailable;
    return (
      <EmptyView
        imageUri="img_service_not"
        titleKey="not_available_title"
        textKey="not_available_text"
        buttonTextKey="location_vote"
        onPress={() => address && requestNewArea?.(address.lat, address.lng)}
      />
    );
  }
  return <View style={styles.area}>{children}</View>;
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  badge: { width: 92, height: 92, borderRadius: 46, overflow: 'hidden' },
});
