import type { DynamicSectionModel, ReorderMerchant } from '@/model/home/dynamicSection';
import type { CollectionGroup, FoodFeedData, LinkedPicture, SubBanner } from '@/model/home/fixedSections';
import { isFlashSaleValid } from '@/model/home/flashSale';
import { HomeSectionType } from '@/model/home/section';
import type { EventBanner, EventHubCard } from '@/model/loyalty/eventHub';
import { PromotionEventType } from '@/model/loyalty/promotionEvent';
import type { MarketBanner, MarketCollection, MarketFlashSale, MarketHome } from '@/model/market/marketHome';
import type { MerchantDoc } from '@/model/merchant/merchant';

type NamedGroup = CollectionGroup & { readonly name?: string };

/** One row of the in-house store's home. */
export type MarketRow =
  | { readonly type: 'banners'; readonly banners: readonly MarketBanner[] }
  | { readonly type: 'services'; readonly services: readonly LinkedPicture[] }
  | { readonly type: 'subBanners'; readonly banners: readonly SubBanner[] }
  | { readonly type: 'icons'; readonly section: DynamicSectionModel }
  | { readonly type: 'coupons'; readonly count?: number }
  | { readonly type: 'loyalty' }
  | { readonly type: 'stamps'; readonly eventId: string }
  | { readonly type: 'collection'; readonly collection: MarketCollection; readonly index: number }
  | { readonly type: 'group'; readonly group: NamedGroup; readonly index: number }
  | { readonly type: 'merchantsTitle' }
  | { readonly type: 'merchant'; readonly merchant: MerchantDoc; readonly isFirst: boolean }
  | { readonly type: 'reorder'; readonly merchants: readonly ReorderMerchant[] }
  | { readonly type: 'flashSale'; readonly sale: MarketFlashSale }
  | { readonly type: 'event'; readonly event: EventBanner }
  | { readonly type: 'stories'; readonly stories: FoodFeedData }
  | { readonly type: 'eventHub'; readonly card?: EventHubCard | null };

const defaultOrder = [
  HomeSectionType.banner,
  HomeSectionType.icon,
  HomeSectionType.promotion,
  HomeSectionType.reorder,
  HomeSectionType.collection,
  HomeSectionType.favorite,
  HomeSectionType.merchant,
];

type Build = (home: MarketHome, now: Date) => readonly MarketRow[];

const LEAST_REORDERS = 3;
const LEAST_ON_SALE = 3;

const builders: Readonly<Record<HomeSectionType, Build>> = {
  bannerSection: ({ bannerSection }) => (bannerSection?.banners?.length ? [{ type: 'banners', banners: bannerSection.banners }] : []),
  subserviceSection: ({ subserviceSection }) =>
    subserviceSection?.subservices?.length ? [{ type: 'services', services: subserviceSection.subservices }] : [],
  subBannerSection: ({ subBannerSection }) =>
    subBannerSection?.subbanners?.length ? [{ type: 'subBanners', banners: subBannerSection.subbanners }] : [],
  iconSection: ({ iconSection }) => (iconSection?.icons?.length ? [{ type: 'icons', section: withIconSectionProps(iconSection) }] : []),
  promotion: buildPromotion,
  collectionSection: buildCollections,
  reorderSection: ({ reorderSection: merchants }) => (merchants && merchants.length >= LEAST_REORDERS ? [{ type: 'reorder', merchants }] : []),
  // The in-house store doesn't show other merchants.
  favoriteSection: () => [],
  merchantSection: ({ merchantSection }) =>
    merchantSection?.docs.length
      ? [
          { type: 'merchantsTitle' },
          ...merchantSection.docs.map((merchant, index) => ({ type: 'merchant', merchant, isFirst: index === 0 }) as const),
        ]
      : [],
  flashSaleSection: ({ flashSaleSection }, now) =>
    (flashSaleSection?.items ?? []).flatMap(({ item: sale }) =>
      sale && isFlashSaleValid(sale, now) && (sale.merchants ?? []).length >= LEAST_ON_SALE ? [{ type: 'flashSale', sale }] : [],
    ),
  eventSection: ({ eventSection: event }) => (event ? [{ type: 'event', event }] : []),
  foodFeedSection: ({ foodFeedSection }) =>
    foodFeedSection?.foodFeed?.articles?.length ? [{ type: 'stories', stories: foodFeedSection.foodFeed }] : [],
  eventHubSection: ({ eventHubSection: card }) => [{ type: 'eventHub', card }],
};

/** The rows in the service's order. Sections without a position aren't shown. */
export function createMarketRows(home: MarketHome, now = new Date()): readonly MarketRow[] {
  const order = home.sectionOrdering?.length ? home.sectionOrdering : defaultOrder;
  return order.flatMap((section) => builders[section]?.(home, now) ?? []);
}

/** The store's icons, converted to the grid that other homes use. */
function withIconSectionProps({ icons = [], metadata }: NonNullable<MarketHome['iconSection']>): DynamicSectionModel {
  const { columns = 4, itemSizeRatio = 1, itemResizeMode = 'contain' } = metadata?.display ?? {};
  return {
    appearance: 'grid',
    numberOfColumns: columns,
    items: icons.map(({ imageUrl, title, ...icon }) => ({
      itemType: 'icon',
      data: {
        ...icon,
        title,
        label: title,
        imageUri: imageUrl,
        iconType: 'rect',
        iconRatio: itemSizeRatio,
        resizeMode: itemResizeMode,
        noBorder: true,
        defaultImageHidden: true,
        showIconPlaceholder: false,
      },
    })),
  };
}

/** If there is a VIP event, it is shown instead of the stamp card. */
function buildPromotion({ promotion }: MarketHome): readonly MarketRow[] {
  const { coupon, event = [] } = promotion ?? {};
  const { LOYALTY, LOYALTY_V2, FREQUENCY } = PromotionEventType;
  const hasLoyalty = event.some(({ type }) => type === LOYALTY || type === LOYALTY_V2);
  const stamps = event.find(({ type }) => type === FREQUENCY);
  return [
    ...(coupon ? [{ type: 'coupons', count: coupon.count } as const] : []),
    ...(hasLoyalty ? [{ type: 'loyalty' } as const] : stamps ? [{ type: 'stamps', eventId: stamps.id } as const] : []),
  ];
}

function buildCollections({ collectionSection }: MarketHome): readonly MarketRow[] {
  return (collectionSection?.items ?? []).flatMap((entry, index): readonly MarketRow[] => {
    if (entry.type === 'COLLECTION') {
      const { item: collection } = entry;
      return collection?.dishes?.length || collection?.merchants?.length ? [{ type: 'collection', collection, index }] : [];
    }
    const group = entry.type === 'COLLECTION_GROUP' ? entry.item : null;
    return group?.collections.length ? [{ type: 'group', group, index }] : [];
  });
}
