import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MerchantDishSectionItemList } from './MerchantDishSectionItemList';

/** One group of a merchant's menu, whole. */
export function DishGroupScreen() {
  const { merchantId, index } = useRouteParams<'MerchantDishSectionItemList'>();
  return <MerchantDishSectionItemList merchantId={merchantId} groupIndex={index} />;
}
