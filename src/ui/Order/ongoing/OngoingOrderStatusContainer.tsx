import { useEffect } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { Screen } from '@/ui/commons/Screen';
import { NoOngoingOrders } from './NoOngoingOrders';
import { useOngoingOrders } from './useOngoingOrders';

/** Leads a link to the first order that is under way. */
export function OngoingOrderStatusContainer() {
  const { ids, isLoading } = useOngoingOrders();
  const first = isLoading ? undefined : ids[0];
  useEffect(() => {
    if (first) NavigationService.replace('OrderStatus', { orderId: first });
  }, [first]);
  return isLoading || first ? <Screen isLoading /> : <NoOngoingOrders />;
}
