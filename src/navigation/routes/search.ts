import type { SortFilterSection } from '@/model/app/remoteConfigs';
import type { SearchDescriptor } from '@/model/home/serverView';
import type { Selections, SubHomeType } from '@/model/search/searchTarget';
import { route } from '@/navigation/route';

export const searchRoutes = {
  SearchMerchant: route<{
    readonly keyword?: string;
    readonly target?: string;
    readonly subHomeType?: SubHomeType;
    /** Parameters that the home or sub-home before this screen adds to every search. */
    readonly searchParams?: SearchDescriptor;
    /** Searches only in this branch of the in-house store. */
    readonly currentKessaMarketStoreId?: string;
  }>({ link: { keyword: 'may', target: 'may', subHomeType: 'may' } }),
  SuggestedMerchantList: route<{
    readonly title?: string;
    readonly keyword?: string;
    readonly target?: string;
    readonly from?: string;
    readonly extraQuery?: Readonly<Record<string, string | readonly string[]>>;
  }>({ link: { title: 'may', keyword: 'may', target: 'may', from: 'may' } }),
  /** See `chooseOptions`. */
  SortFilterOptionScreen: route<{
    readonly title: string;
    readonly data: readonly SortFilterSection[];
    readonly initSelectedValues: Selections;
    readonly choiceId: string;
  }>({ presentation: 'modal' }),
};
