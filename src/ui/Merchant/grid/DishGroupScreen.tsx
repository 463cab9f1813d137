import type { RouteParams } from '@/navigation/routes';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MerchantDishSectionItemList } from './MerchantDishSectionItemList';

/** One group of a merchant's menu, whole. */
export function DishGroupScreen() {
  const { merchantId, index } = useRouteParams<RouteParams['MerchantDishSectionItemList']>();
  return <MerchantDishSectionItemList merchantId={merchantId} groupIndex={index} />;
}
