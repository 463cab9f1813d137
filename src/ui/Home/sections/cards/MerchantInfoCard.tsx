import { isMerchantRow, type MerchantItemData, type MerchantRowData } from '@/model/home/dynamicSection';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import type { CardProps } from './CardTouchable';
import { MerchantInfoCardHorizontal } from './MerchantInfoCardHorizontal';
import { MerchantInfoCardVertical } from './MerchantInfoCardVertical';

/** A merchant of a section: as a row of a list, which opens it by itself, or as a card, which its section opens. */
export function MerchantInfoCard({ data, ...card }: CardProps<MerchantItemData | MerchantRowData>) {
  if (isMerchantRow(data)) return <MerchantListItem data={data} />;
  const Card = data.layoutType === 'horizontal' ? MerchantInfoCardHorizontal : MerchantInfoCardVertical;
  return <Card data={data} {...card} />;
}
