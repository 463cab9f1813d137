import { useEffect, useRef, useState } from 'react';
import { Marker, type MapMarker as NativeMarker } from 'react-native-maps';
import { isIOS } from '@/utils/system';
import { type MapMarkerProps, MOVE } from './mapMarkerProps';

/** A drawing at a place on the map. */
export function MapMarker({ at, anchor, isAbove = false, testID, children }: MapMarkerProps) {
  const marker = useRef<NativeMarker>(null);
  // On Android the marker moves smoothly by itself; on an iPhone it follows its coordinate.
  const [start] = useState(at);
  useEffect(() => {
    if (!isIOS) marker.current?.animateMarkerToCoordinate(at, MOVE);
  }, [at]);
  return (
    <Marker ref={marker} testID={testID} coordinate={isIOS ? at : start} anchor={{ x: 0.5, y: anchor === 'foot' ? 1 : 0.5 }} zIndex={isAbove ? 1 : 0}>
      {children}
    </Marker>
  );
}
