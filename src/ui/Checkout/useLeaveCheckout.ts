import { NavigationService } from '@/navigation/NavigationService';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useSelector } from '@/store/hooks';
import { useStepBack } from '@/ui/commons/useStepBack';

/** The way back. From a group's order it leads to the review, where the members can choose again. */
export function useLeaveCheckout(merchantId: string) {
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  function openReview() {
    NavigationService.navigate('GroupOrderReview', { isBack: true });
    return true;
  }
  useStepBack(isGroupOrder, openReview);
  return isGroupOrder ? openReview : NavigationService.back;
}
