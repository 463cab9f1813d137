import type { FlashSaleData } from '@/model/home/flashSale';
import { route } from '@/navigation/route';

type ExtraQuery = Readonly<Record<string, string | readonly string[]>>;

export const homeRoutes = {
  Home: route({ link: {} }),
  SubHomeStack: route<{
    readonly subHomeType: string;
    readonly title?: string;
    readonly from?: string;
    readonly subHomeApiPath: string;
    readonly subHomeApiMethod: 'GET' | 'POST';
  }>({ outlastsReload: true }),
  KessaMarketScreen: route<{ readonly from?: string }>({ link: { from: 'may' } }),
  CollectionScreen: route<{
    readonly uri?: string;
    readonly menuSectionId?: string;
    readonly extraQuery?: ExtraQuery;
    readonly isFromDeeplink?: boolean;
    readonly from?: string;
    /** The initial choice, separated by commas. */
    readonly sorts?: string;
    readonly filters?: string;
  }>({ link: { uri: 'may', menuSectionId: 'may', from: 'may', sorts: 'may', filters: 'may' } }),
  /** A list of merchants that the service describes: `path` comes from the service, never from a link. */
  MerchantList: route<{
    readonly path: string;
    readonly param?: ExtraQuery;
    readonly flashSale?: { readonly data?: FlashSaleData };
    /** Shows dishes like this branch of the in-house store does, two in a row. */
    readonly currentKessaMarketStoreId?: string;
    /** The same for the branch that the customer has visited last, if it is near the address. */
    readonly isKessaMarket?: boolean;
    /** The section of home that has opened the list. For some sections it also recommends merchants like those that the customer has opened. */
    readonly from?: string | null;
    readonly pickup?: boolean;
  }>(),
};
