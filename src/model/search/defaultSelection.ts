import type { FilterEntry, SortFilterOption } from '@/model/app/remoteConfigs';

type Choice = Pick<SortFilterOption, 'value' | 'selected'>;

const getSelected = (choices: readonly Choice[] = []) => choices.flatMap(({ selected, value }) => (selected && value ? [value] : []));

/** The sorts that are chosen until the customer chooses: out of groups, or standing alone. */
export const getDefaultSorts = (entries: readonly (Choice & { readonly data?: readonly Choice[] })[] = []) =>
  entries.flatMap((entry) => getSelected(entry.data?.length ? entry.data : [entry]));

/** The filters that are on until the customer chooses: switches, and lists with one choice or several. */
export function getDefaultFilters(entries: readonly FilterEntry[] = []) {
  const filters: Record<string, true | readonly string[]> = {};
  for (const { value, selected, data } of entries) {
    if (!data?.length && value && selected) filters[value] = true;
    for (const section of data ?? []) {
      const chosen = section.multiple ? getSelected(section.data) : getSelected(section.data).slice(0, 1);
      if (section.value && chosen.length > 0) filters[section.value] = chosen;
    }
  }
  return filters;
}
