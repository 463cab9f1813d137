import type { CircleMarker, LatLng, Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Region } from '@/model/map';
import { build } from '@/platform/build';
import { openOutside } from '@/platform/device/links';
import { watchPosition } from '@/platform/place/location';
import { isMotionUnwanted } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { MapContext, type OpenedMap } from './MapContext.web';
import { MOVE } from './mapMarkerProps';
import type { MapViewProps } from './mapViewProps';

type Leaflet = typeof import('leaflet');
/** `keepMiddle` sets the place around which the map zooms. */
type Opened = OpenedMap & { readonly keepMiddle: (middle: LatLng) => void };

const MIN_ZOOM = 10;
const MAX_ZOOM = 20;

/** A map that fills its place. Zooming doesn't move its middle. */
export function MapView({
  ref,
  initialRegion,
  showsUserLocation = false,
  onTouchStart,
  onMapReady,
  onRegionChangeStart,
  onRegionChangeComplete,
  children,
}: MapViewProps) {
  const area = useRef<HTMLDivElement>(null);
  const [opened, setOpened] = useState<Opened>();
  useImperativeHandle(ref, () => ({
    moveTo: ({ latitude, longitude }) => void opened?.map.fire('dragstart').panTo([latitude, longitude]),
    showRegion: (region, isAnimated) => opened && showRegion(opened, region, isAnimated),
  }));

  const leave = useEffectEvent(() => onRegionChangeStart?.());
  const rest = useEffectEvent(({ lat, lng }: LatLng) => onRegionChangeComplete?.({ latitude: lat, longitude: lng }));
  const open = useEffectEvent((leaflet: Leaflet, container: HTMLElement) => {
    const map = createMap(leaflet, container, initialRegion);
    setOpened({ leaflet, map, keepMiddle: watchMiddle(map, leave, rest) });
    onMapReady?.();
    rest(map.getCenter());
    return map;
  });

  useEffect(() => {
    let map: LeafletMap | undefined;
    let isGone = false;
    fetchLeaflet().then((leaflet) => {
      if (area.current && !isGone) map = open(leaflet, area.current);
    });
    const resizing = new ResizeObserver(() => map?.invalidateSize());
    if (area.current) resizing.observe(area.current);
    return () => {
      isGone = true;
      resizing.disconnect();
      map?.remove();
    };
  }, []);

  useEffect(() => (opened && showsUserLocation ? showPosition(opened) : undefined), [opened, showsUserLocation]);

  return (
    <>
      <style href="map" precedence="default">
        {layers}
      </style>
      <div ref={area} role="application" aria-label={translate('icon.map')} onPointerDown={onTouchStart} style={mapStyle} />
      <Text overline1Reg GREY_700 role="link" onPress={() => void openOutside('https://www.openstreetmap.org/copyright')} style={styles.credit}>
        © OpenStreetMap
      </Text>
      <MapContext value={opened}>{children}</MapContext>
    </>
  );
}

function createMap(leaflet: Leaflet, container: HTMLElement, { latitude, longitude, longitudeDelta }: Region) {
  const zoom = Math.log2((360 / longitudeDelta) * (container.clientWidth / 256));
  const map = leaflet.map(container, {
    center: [latitude, longitude],
    zoom: Math.max(MIN_ZOOM, Math.min(Math.floor(zoom), MAX_ZOOM)),
    minZoom: MIN_ZOOM,
    maxZoom: MAX_ZOOM,
    zoomControl: false,
    attributionControl: false,
    // The map's own watch on the window still answers after the map is gone; `MapView` watches its place.
    trackResize: false,
    scrollWheelZoom: 'center',
    doubleClickZoom: 'center',
    touchZoom: 'center',
  });
  leaflet
    .tileLayer(`${build.apiUrl}/map/{z}/{x}/{y}`, { tileSize: 512, maxZoom: MAX_ZOOM, keepBuffer: 3, updateWhenIdle: false })
    .on('tileerror', ({ tile }) => onceOnline(() => tile.setAttribute('src', tile.src)))
    .addTo(map);
  return map;
}

/** Loads parts of the map again that failed while the phone was offline. */
const onceOnline = (fetch: () => void) => window.addEventListener('online', fetch, { once: true });

const fetchLeaflet = (): Promise<Leaflet> => import('leaflet').catch(() => new Promise<void>((resolve) => onceOnline(resolve)).then(fetchLeaflet));

/** In a small scale one pixel is many metres, so zooming must not move the middle by a pixel, or count as a move. */
function watchMiddle(map: LeafletMap, onLeave: () => void, onRest: (middle: LatLng) => void) {
  let middle = map.getCenter();
  let isMoving = false;
  map.on('dragstart', () => {
    isMoving = true;
    onLeave();
  });
  map.on('zoomend', () => map.panTo(middle, { animate: false }));
  map.on('moveend', () => {
    const center = map.getCenter();
    if (!isMoving && map.project(center).distanceTo(map.project(middle)) < 2) return;
    isMoving = false;
    middle = center;
    onRest(middle);
  });
  return (place: LatLng) => {
    middle = place;
  };
}

/** A larger scale would show no more of the route between two places. */
const NEAREST_ZOOM = 17;

function showRegion({ leaflet, map, keepMiddle }: Opened, region: Region, isAnimated: boolean) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const [up, aside] = [latitudeDelta / 2, longitudeDelta / 2];
  const zoom = map.getBoundsZoom([
    [latitude - up, longitude - aside],
    [latitude + up, longitude + aside],
  ]);
  const middle = leaflet.latLng(latitude, longitude);
  keepMiddle(middle);
  map.flyTo(middle, Math.min(zoom, NEAREST_ZOOM), { animate: isAnimated && !isMotionUnwanted(), duration: MOVE / 1000 });
}

/** Shows a dot at the customer's position, until the returned function is called. */
function showPosition({ leaflet, map }: Opened) {
  let dot: CircleMarker | undefined;
  const stop = watchPosition(({ latitude, longitude }) => {
    dot ??= leaflet
      .circleMarker([latitude, longitude], { radius: 7, weight: 3, color: ColorPalette.WHITE, fillColor: ColorPalette.MINT_600, fillOpacity: 1 })
      .addTo(map);
    dot.setLatLng([latitude, longitude]);
  });
  return () => {
    stop();
    dot?.remove();
  };
}

/** The part of the map library's style sheet that is needed. Importing it would load it with the first screen. */
const layers = `
  .leaflet-container { overflow: hidden; touch-action: none; cursor: grab; outline: none }
  .leaflet-dragging .leaflet-container { cursor: grabbing }
  .leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-pane > svg, .map-marker { position: absolute; left: 0; top: 0 }
  .leaflet-overlay-pane { z-index: 1 }
  .leaflet-marker-pane { z-index: 2 }
  .leaflet-marker-pane, .leaflet-overlay-pane, .leaflet-tile-container { pointer-events: none }
  .leaflet-tile { visibility: hidden; max-width: none; user-select: none; -webkit-user-drag: none }
  .leaflet-tile-loaded { visibility: inherit }
  .leaflet-zoom-animated { transform-origin: 0 0 }
  .leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
  .leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden }
`;

/** A stacking context of its own keeps the map's layers below the views above it. */
const mapStyle = { position: 'absolute', inset: 0, zIndex: 0, background: ColorPalette.GREY_200 } as const;

const styles = StyleSheet.create({
  credit: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingHorizontal: 6,
    borderTopRightRadius: 4,
    backgroundColor: ColorPalette.WHITE_BACKGROUND_TRANSPARENT_70,
  },
});
