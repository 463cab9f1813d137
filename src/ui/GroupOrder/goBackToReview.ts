import { NavigationService } from '@/navigation/NavigationService';

/** Leads from the checkout back to the group's dishes. After a reload of the page their screen isn't open any more. */
export function goBackToReview(merchantId: string) {
  const params = { isBack: true };
  if (NavigationService.open('GroupOrderReview', params)) return;
  NavigationService.reset([{ name: 'Home' }, { name: 'Merchant', params: { merchantId }, routes: [{ name: 'GroupOrderReview', params }] }]);
}
