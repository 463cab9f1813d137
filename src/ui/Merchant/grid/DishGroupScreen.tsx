import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MerchantDishSectionItemList } from './MerchantDishSectionItemList';

/** All dishes of one group of a merchant's menu. */
export function DishGroupScreen() {
  const { merchantId, index } = useRouteParams<'MerchantDishSectionItemList'>();
  return <MerchantDishSectionItemList merchantId={merchantId} groupIndex={index} />;
}
