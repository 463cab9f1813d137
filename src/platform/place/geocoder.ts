import { type LocationGeocodedAddress, reverseGeocodeAsync } from 'expo-location';
import type { GeocodeResult } from '@/model/address/place';
import type { Coordinates } from '@/model/coordinates';
import { reverseGeocodeCoordinate } from '@/platform/vendors/places';

/** The addresses at a position, best first: from the phone, or else from the places service. */
export async function getAddress(position: Coordinates): Promise<readonly GeocodeResult[]> {
  try {
    return (await reverseGeocodeAsync(position)).map((address) => toResult(address, position));
  } catch {
    return reverseGeocodeCoordinate(position);
  }
}

function toResult(address: LocationGeocodedAddress, { latitude, longitude }: Coordinates): GeocodeResult {
  const { name, streetNumber, street, district, subregion, city, region, country, formattedAddress } = address;
  const line = [streetNumber, street].filter(Boolean).join(' ');
  return {
    position: { lat: latitude, lng: longitude },
    // Android names a house by its number alone.
    feature: name === streetNumber ? line : (name ?? line),
    formattedAddress: formattedAddress ?? [line, district, subregion, city, country].filter(Boolean).join(', '),
    country: country ?? undefined,
    locality: city ?? region ?? undefined,
    subLocality: district ?? undefined,
    subAdminArea: subregion ?? undefined,
  };
}
