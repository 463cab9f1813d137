import { getCurrentLocale } from '@/i18n/translate';
import type { GeocodeResult, Place, PlacePrediction } from '@/model/address/place';
import type { Coordinates } from '@/model/coordinates';
import { askService } from '@/platform/network/askService';

const SEARCH_RADIUS_IN_METRES = 50_000;

/** Places around a position whose names contain the keyword. */
export const placesAutoComplete = (position: Coordinates, keyword: string) =>
  ask<readonly PlacePrediction[]>('search', { ...position, keyword, radius: SEARCH_RADIUS_IN_METRES });

export const placeWithId = (id: string) => ask<Place>('detail', { id });

/** The addresses at a position, best first. */
export const reverseGeocodeCoordinate = (position: Coordinates) => ask<readonly GeocodeResult[]>('reverse', position);

const ask = <Answer>(question: string, about: object) => askService<Answer>(`places/${question}`, { ...about, language: getCurrentLocale() });
