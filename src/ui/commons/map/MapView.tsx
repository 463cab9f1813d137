import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeMapView from 'react-native-maps';
import type { Region } from '@/model/map';
import { build } from '@/platform/build';
import { isIOS } from '@/utils/system';
import { MOVE } from './mapMarkerProps';
import type { MapViewProps } from './mapViewProps';
import { StillMapView } from './StillMapView';

/** A map that fills its place. Without a key, Android's would end the app. */
export const MapView = isIOS || build.hasAndroidMaps ? LiveMapView : StillMapView;

/** Zooming doesn't move its middle. */
function LiveMapView({ ref, onMapReady, onRegionChangeComplete, canTurn = false, ...properties }: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  const last = useRef<Region>(null);
  useImperativeHandle(ref, () => ({
    moveTo: (center) => map.current?.animateCamera({ center }),
    showRegion: (region, isAnimated) => map.current?.animateToRegion(region, isAnimated ? MOVE : 0),
  }));

  /** On some phones zooming with two fingers moves the middle: this moves it back. */
  function rest(region: Region) {
    const isZoomed = last.current !== null && Math.abs(region.latitudeDelta / last.current.latitudeDelta - 1) > 0.01;
    const { latitude, longitude } = (isZoomed && last.current) || region;
    last.current = { ...region, latitude, longitude };
    if (isZoomed) map.current?.animateCamera({ center: { latitude, longitude } }, { duration: 0 });
    onRegionChangeComplete?.({ latitude, longitude });
  }

  /** An iPhone reports the first move, to the initial region, but not its end. */
  function open() {
    const { latitude, longitude } = properties.initialRegion;
    onMapReady?.();
    if (isIOS) onRegionChangeComplete?.({ latitude, longitude });
  }

  return (
    <NativeMapView
      {...properties}
      ref={map}
      onMapReady={open}
      onRegionChangeComplete={rest}
      minZoomLevel={10}
      maxZoomLevel={20}
      scrollDuringRotateOrZoomEnabled={false}
      showsMyLocationButton={false}
      showsIndoors={false}
      showsTraffic={false}
      showsCompass={false}
      pitchEnabled={canTurn}
      rotateEnabled={canTurn}
      style={StyleSheet.absoluteFill}
    />
  );
}
