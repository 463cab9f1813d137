import type { IMerchantType } from '@/model/merchant/merchant';
import { route } from '@/navigation/route';

export const basketRoutes = {
  BasketModal: route<{ readonly merchantId: string }>({ presentation: 'modal' }),
  BasketsListScreen: route({ link: {} }),
  /** See `editNote`. */
  UpdateMemo: route<{ readonly memo?: string; readonly merchantType?: IMerchantType; readonly noteId: string }>({ presentation: 'modal' }),
};
