import { type Area, defineArea } from './area';
import { describeArea, findSpot, findSpotsAt, type Language, searchSpots } from './city';
import { getDistance, readPosition } from './distance';
import { refuse } from './refuse';

type Question = {
  readonly language?: string;
  readonly keyword?: string;
  readonly radius?: string;
  readonly id?: string;
  readonly coordinates?: string;
};

const MOST_RESULTS = 20;
const readLanguage = ({ language }: Question): Language => (language === 'vi' ? 'vi' : 'en');

/** What a maker of maps answers: places by name, and what lies at a position. */
export const places: Area = defineArea({
  name: 'places',
  seed: () => ({}),

  routes(api) {
    api.get<{ Querystring: Question }>('/places/search', (request) => {
      const { keyword = '', radius = 50_000 } = request.query;
      const language = readLanguage(request.query);
      const position = readPosition(request) ?? refuse(422, 'Where?', 422, 'coordinates');
      return searchSpots(keyword, language)
        .map(({ id, name, place }) => ({
          place_id: id,
          structured_formatting: { main_text: name, secondary_text: describeArea(place, language).text },
          distance: Math.round(getDistance(position, place) * 1000),
        }))
        .filter(({ distance }) => distance <= Number(radius))
        .sort((one, other) => one.distance - other.distance)
        .slice(0, MOST_RESULTS);
    });

    api.get<{ Querystring: Question }>('/places/detail', ({ query }) => {
      const language = readLanguage(query);
      const { name, place } = findSpot(query.id ?? '', language) ?? refuse(404, 'No such place.');
      return {
        formatted_address: `${name}, ${describeArea(place, language).text}`,
        geometry: { location: { lat: place.latitude, lng: place.longitude } },
      };
    });

    api.get<{ Querystring: Question }>('/places/reverse', (request) => {
      const language = readLanguage(request.query);
      const position = readPosition(request) ?? refuse(422, 'Where?', 422, 'coordinates');
      const { ward, district, city, country, text } = describeArea(position, language);
      return findSpotsAt(position, language).map(({ name }) => ({
        position: { lat: position.latitude, lng: position.longitude },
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
