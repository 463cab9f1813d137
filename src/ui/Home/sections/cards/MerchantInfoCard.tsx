import { isMerchantRow, type MerchantItemData, type MerchantRowData } from '@/model/home/dynamicSection';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import type { CardProps } from './CardTouchable';
import { MerchantInfoCardHorizontal } from './MerchantInfoCardHorizontal';
import { MerchantInfoCardVertical } from './MerchantInfoCardVertical';

/** A merchant in a section: a row that opens the merchant itself, or a card whose section does that. */
export function MerchantInfoCard({ data, ...card }: CardProps<MerchantItemData | MerchantRowData>) {
  if (isMerchantRow(data)) return <MerchantListItem data={data} />;
  const Card = data.layoutType === 'horizontal' ? MerchantInfoCardHorizontal : MerchantInfoCardVertical;
  return <Card data={data} {...card} />;
}
