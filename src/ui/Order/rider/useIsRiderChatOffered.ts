import type { DeliveryType } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { selectUserId } from '@/store/account/auth';
import { selectChatConfigs } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';

/** Whether the customer can write to the riders of this way of delivery. */
export function useIsRiderChatOffered(deliveryType: DeliveryType) {
  const { enabled, user, deliveryType: types } = useSelector(selectChatConfigs);
  const userId = useSelector(selectUserId) ?? '';
  const isOn = enabled || user?.whitelist?.includes(userId);
  return Boolean(isOn) && types.includes(deliveryType) && NavigationService.canOpen('ChatScreen');
}
