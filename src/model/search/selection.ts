import type { FilterEntry, SortFilterSection } from '@/model/app/remoteConfigs';
import { getDefaultOptions } from '@/model/search/defaultSelection';
import type { SelectedFilters, Selections } from '@/model/search/searchTarget';

/** Under which names the service gets what a pill of the filter bar stands for. */
export const getFilterKeys = ({ data, value }: FilterEntry): readonly string[] =>
  data?.length ? data.map((section) => section.value) : value ? [value] : [];

const count = (chosen: SelectedFilters[string] | undefined) => (Array.isArray(chosen) ? chosen.length : Number(chosen === true));

/** How many choices are made under some names; under all when none are given. */
export const countFilters = (filters: SelectedFilters = {}, keys: readonly string[] = Object.keys(filters)) =>
  keys.reduce((sum, key) => sum + count(filters[key]), 0);

/** What of the chosen values belongs to each group. */
export const groupSorts = (sections: readonly SortFilterSection[], sorts: readonly string[]): Selections =>
  Object.fromEntries(sections.map(({ value, data }) => [value, data.map((option) => option.value).filter((option) => sorts.includes(option))]));

export const flatten = (selections: Selections) => Object.values(selections).flatMap((chosen) => chosen ?? []);

/** What is ticked when the choices are shown: the defaults of a single list in which nothing was ever chosen. */
export const getFirstSelections = (sections: readonly SortFilterSection[], chosen: Selections): Selections =>
  Object.keys(chosen).length === 0 ? getClearedSelections(sections) : chosen;

/** A single list returns to its defaults, several to nothing. */
export function getClearedSelections(sections: readonly SortFilterSection[]): Selections {
  const isSingle = sections.length === 1;
  return Object.fromEntries(sections.map(({ value, data }) => [value, isSingle ? getDefaultOptions(data) : null]));
}

/** Ticks a value, or takes its tick away. Where one choice is allowed it replaces the other. */
export function toggle(selections: Selections, { value: key, multiple }: SortFilterSection, value: string): Selections {
  const chosen = selections[key] ?? [];
  if (chosen.includes(value)) return { ...selections, [key]: chosen.filter((one) => one !== value) };
  return { ...selections, [key]: multiple ? [...chosen, value] : [value] };
}

/** Whether each group holds the same, in whatever order it was chosen. */
export function isSameSelection(one: Selections, other: Selections) {
  const toText = (chosen: readonly string[] | null = []) => JSON.stringify([...(chosen ?? [])].sort());
  return Object.keys({ ...one, ...other }).every((key) => toText(one[key]) === toText(other[key]));
}

/** What analytics hears of the chosen filters, in one text. */
export const describeFilters = (filters: SelectedFilters) =>
  Object.entries(filters)
    .map(([key, chosen]) => {
      if (key === 'categories') return key;
      if (key === 'type') return 'merchantType';
      return Array.isArray(chosen) ? chosen[0] : chosen === true && key;
    })
    .filter(Boolean)
    .join(',');
