import type { DeliveryType } from '@/model/merchant/merchant';
import { selectChatConfigs, selectIsChatEnabled } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';

export function useIsRiderChatOffered(deliveryType: DeliveryType) {
  const { deliveryType: types } = useSelector(selectChatConfigs);
  const isOn = useSelector(selectIsChatEnabled);
  return isOn && types.includes(deliveryType);
}
