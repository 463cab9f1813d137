import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import type { Region } from '@/model/map';
import { findZoom, holdsRegion, toWorld } from '@/model/worldMap';
import { getStaticMapUrl } from '@/platform/vendors/staticMap';
import { Image } from '@/ui/commons/Image';
import { View } from '@/ui/commons/View';
import type { MapViewProps } from './mapViewProps';
import { StillMapContext } from './StillMapContext';

/** The services for still maps draw no longer side than this. */
const LONGEST_SIDE = 640;

/** A picture of the map with its markers, which can't be dragged. A build without still maps shows a plain ground below the markers. */
export function StillMapView({ ref, initialRegion, onTouchStart, onMapReady, onRegionChangeComplete, children }: MapViewProps) {
  const [region, setRegion] = useState(initialRegion);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });

  function show(next: Region) {
    setRegion(next);
    onRegionChangeComplete?.({ latitude: next.latitude, longitude: next.longitude });
  }
  useImperativeHandle(ref, () => ({
    moveTo: (middle) => show({ ...region, ...middle }),
    // The rider's every move shows another region. While it is in the picture, no new one is needed.
    showRegion: (next) => void (holdsRegion(region, next) || show(next)),
  }));
  const open = useEffectEvent(() => {
    onMapReady?.();
    show(initialRegion);
  });
  useEffect(() => open(), []);

  const enlargement = Math.max(1, width / LONGEST_SIDE, height / LONGEST_SIDE);
  const size = { width: Math.round(width / enlargement), height: Math.round(height / enlargement) };
  const zoom = findZoom(region, size);
  const scale = enlargement * 2 ** zoom;
  const middle = toWorld(region);
  const frame = { left: middle.x - width / 2 / scale, top: middle.y - height / 2 / scale, scale };

  return (
    <View GREY_200 onTouchStart={onTouchStart} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={styles.area}>
      {width > 0 && (
        <StillMapContext value={frame}>
          <Image
            source={getStaticMapUrl(region, { ...size, zoom, hasPin: false, pixelRatio: PixelRatio.get() })}
            contentFit="fill"
            style={StyleSheet.absoluteFill}
          />
          {children}
        </StillMapContext>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });
