import type { SearchDescriptor } from '@/model/home/serverView';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';

type Search = { readonly searchParams?: SearchDescriptor; readonly storeId?: string; readonly keyword?: string };

/** Opens the search from the bar of a home. The keyword that the bar has shown is searched at once. */
export function openSearch({ searchParams, storeId, keyword }: Search) {
  sendEvent('Select SearchMerchantScreen', { isKessaMarket: storeId !== undefined, from: 'home_search_bar' });
  NavigationService.navigate('SearchMerchant', { searchParams, keyword, currentKessaMarketStoreId: storeId });
}
