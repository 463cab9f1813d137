import type { MerchantDoc } from '@/model/merchant/merchant';
import { route } from '@/navigation/route';
import type { DishRequest } from '@/store/basket/actions';

export const merchantRoutes = {
  Merchant: route<{
    readonly merchantId: string;
    /** A dish to open once the menu has loaded. */
    readonly presentDishId?: string;
    readonly fromSearchDishId?: string;
    /** The part of the menu to show first. */
    readonly presentCategoryId?: string;
    readonly presentCategoryIndex?: string | number;
    /** Selects self-pickup, if the merchant offers it. */
    readonly isPickupType?: string | boolean;
    /** The screen that opens this page has reported the visit to analytics already. */
    readonly isRecommendMerchant?: boolean;
    readonly index_merchant?: number;
    readonly from_section?: string;
  }>({
    link: { merchantId: 'must', presentDishId: 'may', presentCategoryId: 'may', presentCategoryIndex: 'may', isPickupType: 'may' },
    leadsStack: true,
  }),
  Dish: route<DishRequest>({ presentation: 'modal', link: { dishId: 'must', merchantId: 'must' } }),
  DishNew: route<DishRequest>({ presentation: 'modal', link: { dishId: 'must', merchantId: 'must' } }),
  MerchantInformation: route<{ readonly merchantId: string }>({ presentation: 'modal' }),
  /** All dishes of one group of the menu. */
  MerchantDishSectionItemList: route<{ readonly merchantId: string; readonly index: number }>(),
  MerchantOffers: route<{ readonly merchantId: string }>({ presentation: 'modal', leadsStack: true }),
  FavoriteMerchant: route({ link: {} }),
  AllBranchesModal: route<{ readonly merchantGroupId: string; readonly merchantName?: string }>({
    presentation: 'lockedModal',
    link: { merchantGroupId: 'must', merchantName: 'may' },
  }),
  SmallMerchantList: route<{
    readonly merchants?: readonly MerchantDoc[];
    readonly title?: string;
    readonly hasFooter?: boolean;
    readonly isRecommendMerchant?: boolean;
  }>(),
};
