import { Linking } from 'react-native';
import type { Coordinates } from '@/model/coordinates';
import { build } from '@/platform/build';
import { isIOS } from '@/utils/system';

/** Shows a place in the phone's map app, or on a map in the browser if there is none. */
export async function openExternalMap(position: Coordinates | null | undefined, label = '') {
  if (!position) return;
  const place = `${position.latitude},${position.longitude}`;
  const page = `https://${build.mapsHost}/maps/@${place}`;
  const ways = isIOS
    ? [`comgooglemaps://?center=${place}&q=${place}&zoom=14&views=traffic`, page, `maps://?q=${encodeURIComponent(label)}&ll=${place}`]
    : [`geo://?q=${place}`, page];
  for (const way of ways) {
    const isOpen = await Linking.openURL(way).then(
      () => true,
      () => false,
    );
    if (isOpen) return;
  }
}
