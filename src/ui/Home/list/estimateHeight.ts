import { type DynamicSectionModel, isMerchantRow } from '@/model/home/dynamicSection';

/** How high a section will be: so near that what stands around it keeps its place when it is drawn. */
export function estimateHeight({ header, items: [item] = [] }: DynamicSectionModel) {
  if (!item) return 51;
  // What can be saved at a merchant takes a line more.
  if (item.itemType === 'merchant' && item.data && isMerchantRow(item.data)) return item.data.bestDeals?.length ? 150 : 121;
  return header ? 300 : 180;
}
