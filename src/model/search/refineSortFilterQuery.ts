import { type Coordinates, toQueryCoordinates } from '@/model/coordinates';
import type { SelectedFilters } from '@/model/search/searchTarget';

export type RequestQuery = Readonly<Record<string, string | number | boolean | readonly string[]>>;

/** The query parameters for merchants: the place, the chosen sorts and the chosen filters. */
export function refineSortFilterQuery(position: Coordinates | undefined, sorts: readonly string[] = [], filters: SelectedFilters = {}): RequestQuery {
  const chosen = Object.entries(filters).filter((entry): entry is [string, boolean | readonly string[]] => {
    const [, value] = entry;
    return typeof value === 'boolean' || Boolean(value?.length);
  });
  return {
    ...(position && { coordinates: toQueryCoordinates(position) }),
    ...(sorts.length > 0 && { sortBy: sorts }),
    ...Object.fromEntries(chosen),
  };
}
