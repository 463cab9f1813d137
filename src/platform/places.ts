import { getCurrentLocale } from '@/i18n/translate';
import type { GeocodeResult, Place, PlacePrediction } from '@/model/address/place';
import { type Coordinates, toQueryCoordinates } from '@/model/coordinates';
import { build } from '@/platform/build';

const SEARCH_RADIUS_IN_METRES = 50_000;

/** Places whose names hold the keyword, around a position. */
export const placesAutoComplete = (position: Coordinates, keyword: string) =>
  ask<readonly PlacePrediction[]>('search', { coordinates: toQueryCoordinates(position), radius: SEARCH_RADIUS_IN_METRES, keyword });

export const placeWithId = (id: string) => ask<Place>('detail', { id });

/** What lies at a position, best first. */
export const reverseGeocodeCoordinate = (position: Coordinates) =>
  ask<readonly GeocodeResult[]>('reverse', { coordinates: toQueryCoordinates(position) });

/** The makers of places aren't the app's own service: no token goes there. */
async function ask<Answer>(question: string, query: Record<string, string | number>): Promise<Answer> {
  const response = await fetch(
    `${build.apiUrl}/v3/places/${question}?${new URLSearchParams({ ...query, language: getCurrentLocale() } as Record<string, string>)}`,
  );
  const answer = await response.json();
  if (!response.ok) throw answer;
  return answer;
}
