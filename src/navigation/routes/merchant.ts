import type { MerchantDoc } from '@/model/merchant/merchant';
import { route } from '@/navigation/route';
import type { DishRequest } from '@/store/basket/actions';

export const merchantRoutes = {
  Merchant: route<{
    readonly merchantId: string;
    /** A dish to open once the menu is there. */
    readonly presentDishId?: string;
    readonly fromSearchDishId?: string;
    /** A part of the menu to begin with. */
    readonly presentCategoryId?: string;
    readonly presentCategoryIndex?: string | number;
    /** Asks for self-pickup, where the merchant allows it. */
    readonly isPickupType?: string | boolean;
    /** Whoever opens the page has told analytics of the visit. */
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
