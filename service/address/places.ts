import { type Area, defineArea } from '../area';
import { inLanguage } from '../language';
import { refuse } from '../refuse';
import { describeArea, findSpot, findSpotsAt, type Language, searchSpots } from './city';
import { getDistance, type Place } from './distance';

type Asked<Question> = { Body: Question & { readonly language: Language } };

const MOST_RESULTS = 20;

/** Imitates the service of a map provider: searches places, and finds addresses for positions. */
export const places: Area = defineArea({
  name: 'places',
  seed: () => ({}),

  routes(api) {
    api.post<Asked<Place & { readonly keyword: string; readonly radius: number }>>('/places/search', ({ body }) => {
      const { keyword, radius, language } = body;
      return searchSpots(keyword, language)
        .map(({ id, name, place }) => ({
          place_id: id,
          structured_formatting: { main_text: name, secondary_text: describeArea(place, language).text },
          distance: Math.round(getDistance(body, place) * 1000),
        }))
        .filter(({ distance }) => distance <= radius)
        .sort((one, other) => one.distance - other.distance)
        .slice(0, MOST_RESULTS);
    });

    api.post<Asked<{ readonly id: string }>>('/places/detail', ({ body: { id = '', language } }) => {
      const { name, place } = findSpot(id, language) ?? refuse(404, inLanguage('Không tìm thấy địa điểm này.', 'This place can’t be found.'));
      return {
        formatted_address: `${name}, ${describeArea(place, language).text}`,
        geometry: { location: { lat: place.latitude, lng: place.longitude } },
      };
    });

    api.post<Asked<Place>>('/places/reverse', ({ body: { latitude, longitude, language } }) => {
      const { ward, district, city, country, text } = describeArea({ latitude, longitude }, language);
      return findSpotsAt({ latitude, longitude }, language).map(({ name }) => ({
        position: { lat: latitude, lng: longitude },
        feature: name,
        formattedAddress: `${name}, ${text}`,
        country,
        locality: city,
        subAdminArea: district,
        subLocality: ward,
      }));
    });
  },
});
