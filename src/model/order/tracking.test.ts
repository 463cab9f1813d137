import { expect, test } from 'vitest';
import type { Coordinates } from '@/model/coordinates';
import type { Region } from '@/model/map';
import { getMapRegion, getOverview, TookanJobType, toCoordinates, type Way } from '@/model/order/tracking';

const rider = { latitude: 10.77, longitude: 106.7 };
const shop = { latitude: 10.76, longitude: 106.69 };
const isShown = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region, place: Coordinates) =>
  Math.abs(place.latitude - latitude) <= latitudeDelta && Math.abs(place.longitude - longitude) <= longitudeDelta;

test.each<[string, unknown]>([
  ['unknown', undefined],
  ['a place without numbers', []],
])('the map shows the rider and the merchant, though the door is %s', (_, toLocation) => {
  const way = { fromLocation: [shop.longitude, shop.latitude], toLocation } as Way;
  expect(toCoordinates(way.toLocation)).toBeUndefined();
  expect([rider, shop].map((place) => isShown(getOverview(rider, way), place))).toEqual([true, true]);
  expect(isShown(getMapRegion(rider, TookanJobType.DELIVERY, way), rider)).toBe(true);
});
