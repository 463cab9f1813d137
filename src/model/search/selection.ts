import type { FilterEntry, SortFilterSection } from '@/model/app/remoteConfigs';
import { getDefaultOptions } from '@/model/search/defaultSelection';
import type { SelectedFilters, Selections } from '@/model/search/searchTarget';

/** The names under which the service gets the values of an entry of the filter bar. */
export const getFilterKeys = ({ data, value }: FilterEntry): readonly string[] =>
  data?.length ? data.map((section) => section.value) : value ? [value] : [];

const count = (chosen: SelectedFilters[string] | undefined) => (Array.isArray(chosen) ? chosen.length : Number(chosen === true));

/** How many choices the filters contain, for some keys or for all. */
export const countFilters = (filters: SelectedFilters = {}, keys: readonly string[] = Object.keys(filters)) =>
  keys.reduce((sum, key) => sum + count(filters[key]), 0);

/** Splits the chosen values by their groups. */
export const groupSorts = (sections: readonly SortFilterSection[], sorts: readonly string[]): Selections =>
  Object.fromEntries(sections.map(({ value, data }) => [value, data.map((option) => option.value).filter((option) => sorts.includes(option))]));

export const flatten = (selections: Selections) => Object.values(selections).flatMap((chosen) => chosen ?? []);

/** The ticked values when the choices open. A single list shows its defaults until something was chosen. */
export const getFirstSelections = (sections: readonly SortFilterSection[], chosen: Selections): Selections =>
  Object.keys(chosen).length === 0 ? getClearedSelections(sections) : chosen;

/** The values after "clear": a single list returns to its defaults, others are empty. */
export function getClearedSelections(sections: readonly SortFilterSection[]): Selections {
  const isSingle = sections.length === 1;
  return Object.fromEntries(sections.map(({ value, data }) => [value, isSingle ? getDefaultOptions(data) : null]));
}

/** Ticks or unticks a value. In a group that allows one choice, it replaces the old one. */
export function toggle(selections: Selections, { value: key, multiple }: SortFilterSection, value: string): Selections {
  const chosen = selections[key] ?? [];
  if (chosen.includes(value)) return { ...selections, [key]: chosen.filter((one) => one !== value) };
  return { ...selections, [key]: multiple ? [...chosen, value] : [value] };
}

/** Whether each group has the same values, in any order. */
export function isSameSelection(one: Selections, other: Selections) {
  const toText = (chosen: readonly string[] | null = []) => JSON.stringify([...(chosen ?? [])].sort());
  return Object.keys({ ...one, ...other }).every((key) => toText(one[key]) === toText(other[key]));
}

/** The chosen filters as one text for analytics. */
export const describeFilters = (filters: SelectedFilters) =>
  Object.entries(filters)
    .map(([key, chosen]) => {
      if (key === 'categories') return key;
      if (key === 'type') return 'merchantType';
      return Array.isArray(chosen) ? chosen[0] : chosen === true && key;
    })
    .filter(Boolean)
    .join(',');
