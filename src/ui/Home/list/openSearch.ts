import type { SearchDescriptor } from '@/model/home/serverView';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';

type Search = { readonly searchParams?: SearchDescriptor; readonly storeId?: string; readonly keyword?: string };

/** Leads from the bar over a home to the search. The keyword that stood there is searched for. */
export function openSearch({ searchParams, storeId, keyword }: Search) {
  sendEvent('Select SearchMerchantScreen', { isKessaMarket: storeId !== undefined, from: 'home_search_bar' });
  NavigationService.navigate('SearchMerchant', { searchParams, keyword, currentKessaMarketStoreId: storeId });
}
