import { groupOrderReducer } from '@/store/groupOrder/groupOrder';
import { favoriteMerchantListScreenReducer } from '@/store/merchant/favoriteMerchantListScreen';

/** The slices of areas that the first screen doesn't need. They come after it, and know what has happened before. */
export const laterReducers = {
  favoriteMerchantListScreen: favoriteMerchantListScreenReducer,
  groupOrder: groupOrderReducer,
};

/** What of them survives a restart. */
export const laterStored = {};
