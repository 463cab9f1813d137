/** Search and collections each keep their own sorts and filters. */
export const SearchTargetType = { SEARCH: 'SEARCH', COLLECTION: 'COLLECTION' } as const;
export type SearchTargetType = (typeof SearchTargetType)[keyof typeof SearchTargetType];

/** The service's start pages: the general one, and those of the mart and the kitchen. */
export const SubHomeType = { DEFAULT: 'DEFAULT', MART: 'ZRM', KITCHEN: 'ZRK' } as const;
export type SubHomeType = (typeof SubHomeType)[keyof typeof SubHomeType];

/** The chosen values of each group of choices. */
export type Selections = Readonly<Record<string, readonly string[] | null>>;

/** The chosen filters by key: true for a switch, or the chosen values of a list. */
export type SelectedFilters = Readonly<Record<string, boolean | readonly string[] | null>>;
