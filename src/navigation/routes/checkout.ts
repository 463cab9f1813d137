import type { IMerchantType } from '@/model/merchant/merchant';
import { route } from '@/navigation/route';

export const checkoutRoutes = {
  /** The checkout. `NavigationService` adds the kind of merchant, for analytics. */
  Basket: route<{ readonly merchantId?: string; readonly merchantType?: IMerchantType }>({ link: { merchantId: 'may' }, leadsStack: true }),
  ChangeDeliveryTypeModal: route<{ readonly from?: string }>({ presentation: 'fadingModal', link: { from: 'may' } }),
  LoyaltyScreen: route(),
};
