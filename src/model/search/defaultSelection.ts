import type { FilterEntry, SortFilterSection } from '@/model/app/remoteConfigs';

const getSelected = ({ data = [] }: SortFilterSection) => data.flatMap(({ selected, value }) => (selected && value ? [value] : []));

/** The sorts that are chosen until the customer chooses. */
export const getDefaultSorts = (sections: readonly SortFilterSection[] = []) => sections.flatMap(getSelected);

/** The filters that are on until the customer chooses: switches, and lists with one choice or several. */
export function getDefaultFilters(entries: readonly FilterEntry[] = []) {
  const filters: Record<string, true | readonly string[]> = {};
  for (const { value, selected, data } of entries) {
    if (!data?.length && value && selected) filters[value] = true;
    for (const section of data ?? []) {
      const chosen = section.multiple ? getSelected(section) : getSelected(section).slice(0, 1);
      if (section.value && chosen.length > 0) filters[section.value] = chosen;
    }
  }
  return filters;
}
