import type { DynamicSectionModel } from '@/model/home/dynamicSection';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { perRecord } from '@/utils/perRecord';

/** Removes the items whose screens don't exist in this version of the app. A section without other items is hidden. */
export const dropClosedItems = perRecord((section: DynamicSectionModel): DynamicSectionModel => {
  const { items = [] } = section;
  const open = items.filter(({ data }) => typeof data?.link !== 'string' || DeepLinkService.canOpen(data.link));
  return open.length === items.length ? section : { ...section, items: open, isHidden: section.isHidden || open.length === 0 };
});
