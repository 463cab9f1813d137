import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeMapView from 'react-native-maps';
import type { Region } from '@/model/map';
import type { MapViewProps } from './mapViewProps';

/** A map to move and zoom, as large as what it lies in. Its middle stays while it is zoomed. */
export function MapView({ ref, onRegionChangeComplete, ...properties }: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  useImperativeHandle(ref, () => ({ moveTo: (center) => map.current?.animateCamera({ center }) }));

  return (
    <NativeMapView
      {...properties}
      ref={map}
      onRegionChangeComplete={({ latitude, longitude }: Region) => onRegionChangeComplete?.({ latitude, longitude })}
      minZoomLevel={10}
      maxZoomLevel={20}
      scrollDuringRotateOrZoomEnabled={false}
      showsMyLocationButton={false}
      showsIndoors={false}
      showsTraffic={false}
      showsCompass={false}
      pitchEnabled={false}
      rotateEnabled={false}
      style={StyleSheet.absoluteFill}
    />
  );
}
