import type { Order } from '@/model/order/order';
import { callPhone } from '@/platform/callPhone';
import { useHelpcenterPhoneNumber } from '@/store/app/configs';

/** Calls whoever helps with this order, or else the service's hotline. */
export function useCallHelp({ agent }: Pick<Order, 'agent'>) {
  const hotline = useHelpcenterPhoneNumber();
  return () => callPhone(agent?.phone ?? hotline);
}
