import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Failure } from '@/model/errors';
import { EmptyView } from './EmptyView';
import { ErrorView } from './ErrorView';
import { FrameSequence, loadingImages } from './FrameSequence';
import { ShowAfter } from './ShowAfter';
import { View } from './View';

type Props = {
  readonly isLoading?: boolean;
  readonly error?: Failure | null;
  readonly onErrorPress?: () => void;
  readonly locationAvailable?: {
    readonly isNotLocationAvailable?: boolean;
    /** The delivery address. */
    readonly address?: { readonly lat: number; readonly lng: number } | null;
    /** Votes for a delivery service at a place. */
    readonly requestNewArea?: (lat: number, lng: number) => void;
  };
  readonly children?: ReactNode;
};

/** A shorter wait needs no picture, which would only flicker. In milliseconds. */
const SHORT_WAIT = 400;

/** The content of a home, or the reason why there is none: loading, an error, or no delivery to the address. */
export function HomeLoadingView({ isLoading, error, onErrorPress, locationAvailable = {}, children }: Props) {
  if (isLoading) {
    return (
      <View style={[styles.area, styles.centred]}>
        <ShowAfter milliseconds={SHORT_WAIT}>
          <View BLACK_BORDER_RGB style={styles.badge}>
            <FrameSequence {...loadingImages} />
          </View>
        </ShowAfter>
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
