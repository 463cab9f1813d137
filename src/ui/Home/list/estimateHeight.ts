import { type DynamicSectionModel, isMerchantRow } from '@/model/home/dynamicSection';

/** The approximate height of a section before it is drawn, so that the list doesn't jump. */
export function estimateHeight({ header, items: [item] = [] }: DynamicSectionModel) {
  if (!item) return 51;
  // The merchant's deals need another line.
  if (item.itemType === 'merchant' && item.data && isMerchantRow(item.data)) return item.data.bestDeals?.length ? 150 : 121;
  return header ? 300 : 180;
}
