import type { DynamicSectionModel } from '@/model/home/dynamicSection';
import { sendEventTracking } from '@/store/app/actions';
import { useDispatch } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { DynamicSection } from '@/ui/Home/sections/DynamicSection';
import { openHeader, openItem } from './openItem';

type Props = {
  readonly section: DynamicSectionModel;
  /** The home of one service opens links without changing them. */
  readonly isSubHome?: boolean;
};

/** A section of home, with the actions and analytics events for presses on it. */
export function HomeSection({ section, isSubHome = false }: Props) {
  const dispatch = useDispatch();
  if (section.isHidden) return <View />;
  return (
    <DynamicSection
      {...section}
      onItemPress={(item) => {
        if (item.events?.click) dispatch(sendEventTracking(item.events.click));
        openItem(item, isSubHome ? item.link : undefined);
      }}
      onHeaderPress={(header) => {
        if (header.events?.click) dispatch(sendEventTracking(header.events.click));
        openHeader(header, isSubHome ? header.link : undefined);
      }}
    />
  );
}
