import type { FilterEntry } from '@/model/app/remoteConfigs';
import type { SearchTargetType, SelectedFilters, Selections } from '@/model/search/searchTarget';
import { countFilters, getFilterKeys } from '@/model/search/selection';
import { chooseOptions } from '@/navigation/chooseOptions';
import { useSelector, useStore } from '@/store/hooks';
import { setSelectedFilters } from '@/store/search/actions';
import { selectAllSelectedSearchFilters } from '@/store/search/merchantSearchState';
import { FilterTag } from './FilterTag';

type Props = {
  readonly section: SearchTargetType;
  readonly entry: FilterEntry;
  readonly onChange: (filters: SelectedFilters) => void;
};

/** A filter: a switch, or one with a list of choices. */
export function FilterSectionTag({ section, entry, onChange }: Props) {
  const { getState, dispatch } = useStore();
  const filters = useSelector((state) => selectAllSelectedSearchFilters(state, section)) ?? {};
  const { label, value = '', data = [] } = entry;
  const keys = getFilterKeys(entry);
  const count = countFilters(filters, keys);

  function change(changes: SelectedFilters) {
    // Other filters may have changed while the customer was choosing.
    const next = { ...selectAllSelectedSearchFilters(getState(), section), ...changes };
    dispatch(setSelectedFilters({ section, filters: next }));
    onChange(next);
  }

  async function choose() {
    const chosen = keys.flatMap((key) => (Array.isArray(filters[key]) && filters[key].length > 0 ? [[key, filters[key]]] : []));
    const selections = await chooseOptions({ title: label, data, initSelectedValues: Object.fromEntries(chosen) as Selections });
    if (selections) change(selections);
  }

  const isSwitch = data.length === 0;
  return (
    <FilterTag
      hasOptions={!isSwitch}
      label={label}
      numberOfSelections={count}
      onPress={isSwitch ? () => change({ [value]: count === 0 || null }) : choose}
    />
  );
}
