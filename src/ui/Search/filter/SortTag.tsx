import type { SortingFilteringParams } from '@/model/app/remoteConfigs';
import type { SearchTargetType } from '@/model/search/searchTarget';
import { flatten, groupSorts } from '@/model/search/selection';
import { chooseOptions } from '@/navigation/chooseOptions';
import { useDispatch, useSelector } from '@/store/hooks';
import { setSelectedSorts } from '@/store/search/actions';
import { selectSelectedSearchSorts } from '@/store/search/merchantSearchState';
import { FilterTag } from './FilterTag';

type Props = {
  readonly section: SearchTargetType;
  readonly sorts: NonNullable<SortingFilteringParams['sorts']>;
  readonly onChange: (sorts: readonly string[]) => void;
};

/** The choice of how the list is sorted. */
export function SortTag({ section, sorts: { label, data }, onChange }: Props) {
  const dispatch = useDispatch();
  const selected = useSelector((state) => selectSelectedSearchSorts(state, section)) ?? [];
  const [group, ...others] = data;
  const choice = others.length === 0 ? group?.data.find(({ value }) => value === selected[0]) : undefined;

  async function choose() {
    const chosen = await chooseOptions({ title: label, data, initSelectedValues: groupSorts(data, selected) });
    if (!chosen) return;
    const sorts = flatten(chosen);
    dispatch(setSelectedSorts({ section, sorts }));
    onChange(sorts);
  }

  return <FilterTag hasOptions label={choice?.label ?? label} numberOfSelections={selected.length} onPress={choose} />;
}
