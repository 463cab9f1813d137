import { use, useEffect, useRef, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Marker, type MapMarker as NativeMarker } from 'react-native-maps';
import { toWorld } from '@/model/worldMap';
import { View } from '@/ui/commons/View';
import { isIOS } from '@/utils/system';
import { type MapMarkerProps, MOVE } from './mapMarkerProps';
import { type MapFrame, StillMapContext } from './StillMapContext';

/** A drawing at a place on the map. */
export function MapMarker(properties: MapMarkerProps) {
  const frame = use(StillMapContext);
  return frame ? <StillMarker {...properties} frame={frame} /> : <LiveMarker {...properties} />;
}

function StillMarker({ at, anchor, isAbove = false, testID, children, frame }: MapMarkerProps & { readonly frame: MapFrame }) {
  const { x, y } = toWorld(at);
  const style: ViewStyle = {
    position: 'absolute',
    left: (x - frame.left) * frame.scale,
    top: (y - frame.top) * frame.scale,
    transform: [{ translateX: '-50%' }, { translateY: anchor === 'foot' ? '-100%' : '-50%' }],
    zIndex: isAbove ? 1 : 0,
  };
  return (
    <View testID={testID} style={style}>
      {children}
    </View>
  );
}

function LiveMarker({ at, anchor, isAbove = false, testID, children }: MapMarkerProps) {
  const marker = useRef<NativeMarker>(null);
  // On Android the marker moves smoothly by itself, and then stays there; on an iPhone it follows its coordinate.
  const [place, setPlace] = useState(at);
  useEffect(() => {
    if (isIOS) return;
    marker.current?.animateMarkerToCoordinate(at, MOVE);
    // Android shows a photo of the drawing, which can turn during the move.
    const redrawing = setInterval(() => marker.current?.redraw(), PHOTO_TIME);
    const arriving = setTimeout(() => {
      clearInterval(redrawing);
      setPlace(at);
    }, MOVE + PHOTO_TIME);
    return () => {
      clearInterval(redrawing);
      clearTimeout(arriving);
    };
  }, [at]);

  return (
    <Marker ref={marker} testID={testID} coordinate={isIOS ? at : place} anchor={{ x: 0.5, y: anchor === 'foot' ? 1 : 0.5 }} zIndex={isAbove ? 1 : 0}>
      {isIOS ? (
        <View collapsable={false} style={[styles.point, anchor === 'foot' && styles.foot]}>
          {children}
        </View>
      ) : (
        children
      )}
    </Marker>
  );
}

/** How long each photo is shown, in milliseconds. */
const PHOTO_TIME = 50;

const styles = StyleSheet.create({
  // Apple's maps know no anchor, and lose the place of a drawing whose outline grows while it turns. So it hangs on a point.
  point: { width: 0, height: 0, alignItems: 'center', justifyContent: 'center' },
  foot: { justifyContent: 'flex-end' },
});
