import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/navigation/routes';
import { MerchantDishSectionItemList } from './MerchantDishSectionItemList';

/** One group of a merchant's menu, whole. */
export function DishGroupScreen() {
  const { merchantId, index } = useRoute<RouteProp<RouteParams, 'MerchantDishSectionItemList'>>().params;
  return <MerchantDishSectionItemList merchantId={merchantId} groupIndex={index} />;
}
