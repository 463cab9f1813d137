import type { Marker } from 'leaflet';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { Coordinates } from '@/model/coordinates';
import { isMotionUnwanted } from '@/ui/commons/motion';
import { MapContext } from './MapContext.web';
import { type MapMarkerProps, MOVE } from './mapMarkerProps';

/** A drawing at a place on the map. */
export function MapMarker({ at, anchor, isAbove = false, testID, children }: MapMarkerProps) {
  const opened = use(MapContext);
  const [place] = useState(() => document.createElement('div'));
  const marker = useRef<Marker>(null);

  const stand = useEffectEvent(({ leaflet, map }: NonNullable<typeof opened>) => {
    const icon = leaflet.divIcon({ html: place, className: 'map-marker', iconSize: [0, 0] });
    return leaflet.marker([at.latitude, at.longitude], { icon, interactive: false, keyboard: false, zIndexOffset: isAbove ? 10_000 : 0 }).addTo(map);
  });
  useEffect(() => {
    if (!opened) return;
    const added = stand(opened);
    marker.current = added;
    return () => void added.remove();
  }, [opened]);
  useEffect(() => (marker.current ? glideTo(marker.current, at) : undefined), [at]);

  const style = { position: 'absolute', transform: `translate(-50%, ${anchor === 'foot' ? '-100%' : '-50%'})` } as const;
  return createPortal(
    <div data-testid={testID} style={style}>
      {children}
    </div>,
    place,
  );
}

function glideTo(marker: Marker, { latitude, longitude }: Coordinates) {
  const { lat, lng } = marker.getLatLng();
  const start = performance.now();
  let frame = 0;
  const move = (now: number) => {
    const share = isMotionUnwanted() ? 1 : Math.min((now - start) / MOVE, 1);
    marker.setLatLng([lat + (latitude - lat) * share, lng + (longitude - lng) * share]);
    if (share < 1) frame = requestAnimationFrame(move);
  };
  move(start);
  return () => cancelAnimationFrame(frame);
}
