import type { FilterEntry, SortFilterOption } from '@/model/app/remoteConfigs';

type Choice = Pick<SortFilterOption, 'value' | 'selected'>;

const none: readonly string[] = [];

export const getDefaultOptions = (choices: readonly Choice[] = [], wanted = none) =>
  choices.flatMap(({ selected, value }) => (value && (selected || wanted.includes(value)) ? [value] : []));

/** The sorts that are chosen at first: those marked by the service, and those from a link. */
export const getDefaultSorts = (entries: readonly (Choice & { readonly data?: readonly Choice[] })[] = [], wanted = none) =>
  entries.flatMap((entry) => getDefaultOptions(entry.data?.length ? entry.data : [entry], wanted));

/** The filters that are on at first, for switches and for lists with one or several choices. */
export function getDefaultFilters(entries: readonly FilterEntry[] = [], wanted = none) {
  const filters: Record<string, true | readonly string[]> = {};
  for (const { value, selected, data } of entries) {
    if (!data?.length && value && (selected || wanted.includes(value))) filters[value] = true;
    for (const section of data ?? []) {
      const chosen = section.multiple ? getDefaultOptions(section.data, wanted) : getDefaultOptions(section.data, wanted).slice(0, 1);
      if (section.value && chosen.length > 0) filters[section.value] = chosen;
    }
  }
  return filters;
}
