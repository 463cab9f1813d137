/*
 * Describes the data behind the home of an in-house store branch; it holds types only and leaves
 * nothing at run time. The main type has one optional field per section, and most sections wrap
 * their list in an object that may itself be null. A reader therefore has to allow for a missing
 * section, a null section and a missing list. The order of the sections comes as a separate list,
 * which the types do not tie to the sections that are present.
 */
import type { CollectionItem } from '@/model/home/collectionItem';
import type { ReorderMerchant } from '@/model/home/dynamicSection';
import type { CollectionGroup, FoodFeedData, LinkedPicture, SubBanner } from '@/model/home/fixedSections';
import type { FlashSaleData } from '@/model/home/flashSale';
import type { HomeSectionType } from '@/model/home/section';
import type { ResizeMode } from '@/model/home/serverView';
import type { EventBanner, EventHubCard } from '@/model/loyalty/eventHub';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { Page } from '@/model/page';

type MarketIcon = {
  readonly id: string;
  readonly link: string;
  readonly type?: string;
  readonly title?: string;
  readonly imageUrl?: string;
  readonly iconSize?: number;
  readonly marginHorizon?: number;
  readonly marginVertical?: number;
};

/**
 * Everything but the id is optional here, unlike in the sub-banners, which use SubBanner
 * unchanged.
 */
export type MarketBanner = Partial<Omit<SubBanner, 'id'>> & { readonly id: string };

/** A named group of products, or several groups side by side. */
export type MarketCollection = {
  readonly id: string;
  readonly name?: string;
  readonly description?: string;
  readonly link: string;
  /**
   * Dishes and merchants are independent: the type allows both, either or neither.
   */
  readonly dishes?: readonly CollectionItem[];
  readonly merchants?: readonly CollectionItem[];
  readonly metadata?: { readonly display?: { readonly displayInHome?: 'small' | 'big' } };
};
/**
 * Checking `type` tells which kind of item it is, but the item can still be null or missing.
 */
export type MarketCollectionEntry =
  | { readonly type: 'COLLECTION'; readonly item?: MarketCollection | null }
  | { readonly type: 'COLLECTION_GROUP'; readonly item?: (CollectionGroup & { readonly id: string; readonly name?: string }) | null };

export type MarketFlashSale = FlashSaleData & { readonly merchants?: readonly CollectionItem[] };

/** The home of one branch of the in-house store, as the service sends it. Any section may be missing. */
export type MarketHome = {
  /**
   * May name a section whose data is absent, as both are optional on their own.
   */
  readonly sectionOrdering?: readonly HomeSectionType[];
  readonly bannerSection?: { readonly banners?: readonly MarketBanner[] } | null;
  readonly subserviceSection?: { readonly subservices?: readonly LinkedPicture[] } | null;
  readonly subBannerSection?: { readonly subbanners?: readonly SubBanner[] } | null;
  readonly iconSection?: {
    readonly icons?: readonly MarketIcon[];
    readonly metadata?: {
      /**
       * Each of the three values can be missing on its own, so each needs its own fallback.
       */
      readonly display?: { readonly columns?: number; readonly itemSizeRatio?: number; readonly itemResizeMode?: ResizeMode };
    };
  } | null;
  readonly promotion?: {
    readonly coupon?: { readonly count?: number } | null;
    readonly event?: readonly { readonly id: string; readonly type: string }[];
  } | null;
  readonly collectionSection?: { readonly items?: readonly MarketCollectionEntry[] } | null;
  readonly merchantSection?: Page<MerchantDoc> | null;
  /**
   * A bare list, without the wrapping object that the collections and flash sales have.
   */
  readonly reorderSection?: readonly ReorderMerchant[] | null;
  /**
   * Two levels to unwrap: an entry can exist while its `item` is null.
   */
  readonly flashSaleSection?: { readonly items?: readonly { readonly item?: MarketFlashSale | null }[] } | null;
  readonly eventSection?: EventBanner | null;
  readonly foodFeedSection?: { readonly foodFeed?: FoodFeedData } | null;
  readonly eventHubSection?: EventHubCard | null;
};
