import type { MemberBill } from '@/model/groupOrder/groupCart';
import { route } from '@/navigation/route';

export const groupOrderRoutes = {
  /** `isBack`: the host returns from the checkout. */
  GroupOrderReview: route<{ readonly isBack?: boolean }>(),
  GroupOrderSplitBill: route<{ readonly details: readonly MemberBill[] }>(),
};
