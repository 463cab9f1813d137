import type { Order } from '@/model/order/order';
import { callPhone } from '@/platform/device/callPhone';
import { selectHelpCenterPhoneNumber } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';

/** Returns a function that calls the order's support agent, or else the service's hotline. */
export function useCallHelp({ agent }: Pick<Order, 'agent'>) {
  const hotline = useSelector(selectHelpCenterPhoneNumber);
  return () => callPhone(agent?.phone || hotline);
}
