import type { FoodFeedData } from '@/model/home/fixedSections';
import type { FlashSaleData } from '@/model/home/flashSale';
import type {
  HomeItemDataType,
  ResizeMode,
  SearchDescriptor,
  ServerEvents,
  ServerItemProperties,
  ServerLink,
  ServerStyle,
  ViewConfig,
} from '@/model/home/serverView';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { Page } from '@/model/page';

/** One section of a home that the service describes. */
export type DynamicSectionModel = {
  /** A reloaded flash sale replaces the section with the same id. */
  readonly globalId?: string;
  readonly appearance?: SectionAppearance;
  readonly isHidden?: boolean;
  readonly numberOfRows?: number;
  readonly numberOfColumns?: number;
  readonly horizonFirst?: boolean;
  readonly tTB?: boolean;
  readonly lTR?: boolean;
  readonly backgroundType?: string;
  /** Whether the last item of an incomplete row keeps its width instead of filling the row. */
  readonly noScaleLastItem?: boolean;
  readonly noItemSpacing?: boolean;
  readonly header?: DynamicSectionHeader | null;
  readonly autoplay?: boolean;
  readonly autoplayInterval?: number;
  readonly loop?: boolean;
  /** As a part of the section's width. */
  readonly itemWidth?: number;
  readonly style?: ServerStyle;
  readonly contentStyle?: ServerStyle;
  readonly items?: readonly DynamicSectionItem[];
};

/** "vertical-list" is the headline of a list whose entries follow as blocks. */
export type SectionAppearance = 'grid' | 'carousel' | 'horizontal-list' | 'vertical-list' | 'block';

export type DynamicSectionHeader =
  | { readonly appearance: 'text'; readonly rightIconHidden: boolean; readonly componentProps: SectionHeaderProps }
  | { readonly appearance: 'flash-sale'; readonly rightIconHidden: boolean; readonly componentProps: FlashSaleHeaderProps };

/** The content of a headline, and what it opens. */
export type SectionHeaderProps = {
  readonly title?: string;
  readonly subtitle?: string;
  /** It opens a list of dishes of the in-house store. */
  readonly isSpecificLayout: boolean;
  readonly isMerchantList: boolean;
  readonly showRecommendedMerchants: boolean;
  readonly style?: ServerStyle;
  readonly titleStyle?: ServerStyle;
  readonly subTitleStyle?: ServerStyle;
  readonly leftImageStyle?: ServerStyle;
  readonly rightImageStyle?: ServerStyle;
  readonly leftImageUrl?: string;
  readonly rightImageUrl?: string;
  readonly link?: string;
  readonly events?: ServerEvents;
};

export type FlashSaleHeaderProps = SectionHeaderProps & { readonly isAvailable: boolean; readonly data: FlashSaleData };

/** What all kinds of items have in common. */
type ItemBasics = {
  readonly style?: ServerStyle;
  readonly contentStyle?: ServerStyle;
  readonly events?: ServerEvents;
  readonly dataType?: HomeItemDataType;
  readonly link?: string;
  readonly title?: string;
};

export type IconItemData = ItemBasics & {
  readonly imageUri?: string;
  readonly iconType: string;
  readonly iconSize?: number;
  readonly iconRatio: number;
  readonly marginHorizon?: number;
  readonly marginVertical?: number;
  readonly resizeMode?: ResizeMode;
  readonly label?: string;
  readonly labelType?: string;
  readonly labelNumberOfLines?: number;
  readonly horizontal?: boolean;
  readonly noBorder: boolean;
  readonly showIconPlaceholder: boolean;
  readonly defaultImageHidden: boolean;
  /** Set for the in-house store's own icons. */
  readonly id?: string;
  readonly type?: string;
};

export type ImageBannerItemData = ItemBasics & {
  readonly imageStyle?: ServerStyle;
  readonly imageUrl?: string;
  readonly ratio?: number;
  readonly resizeMode: ResizeMode;
  readonly borderHidden: boolean;
  readonly marginHorizon: number;
  readonly impressionUrl?: string;
  readonly clickUrl?: string;
};

export type TitleImageItemData = ItemBasics & {
  readonly titleStyle?: ServerStyle;
  readonly numberOfLinesTitle: number;
  readonly description?: string;
  readonly descriptionStyle?: ServerStyle;
  readonly numberOfLinesDescription: number;
  readonly imageStyle?: ServerStyle;
  readonly imageUri?: string;
  readonly ratio?: number;
  readonly imagePosition?: string;
};

/** A merchant as a card. */
export type MerchantItemData = ItemBasics &
  Omit<ServerItemProperties, 'price' | 'originalPrice'> & {
    readonly merchantDescription?: string;
    readonly imageUri?: string;
    /** Null: the picture fits the card. */
    readonly imageSize?: number | null;
    readonly imageRatio?: number;
    readonly resizeMode?: ResizeMode;
    readonly backgroundType?: string;
    readonly cardPadding?: number | null;
    /** Null: the card is as high as its content. */
    readonly cardRatio?: number | null;
    readonly imageShape?: string;
    readonly layoutType: string;
    readonly rating?: string;
    readonly ratingCount?: string;
    readonly hasPromotion: boolean;
  };

/** A merchant as a row of a list; `MerchantListItem` draws it. */
export type MerchantRowData = ItemBasics &
  Partial<Omit<MerchantDoc, 'id' | 'name' | 'rating'>> & {
    readonly id: string;
    readonly name: string;
    readonly rating: MerchantDoc['rating'];
    readonly layoutType: 'horizontal-large';
    readonly index: number;
  };

export const isMerchantRow = (data: MerchantItemData | MerchantRowData): data is MerchantRowData => data.layoutType === 'horizontal-large';

export type DishItemData = ItemBasics & {
  readonly dishId?: string;
  readonly merchantId?: string;
  readonly merchantName?: string;
  readonly imageUri?: string;
  readonly imageSize: number | null;
  readonly imageRatio?: number;
  readonly resizeMode?: ResizeMode;
  readonly cardPadding: number;
  readonly imageShape: string;
  readonly layoutType: string;
  readonly name?: string;
  readonly hasPromotion?: boolean;
  readonly borderHidden?: boolean;
  /** For display. */
  readonly price?: string;
  readonly originalPrice?: string;
  readonly description?: string;
  readonly distance?: number;
};

type CouponItemData = ItemBasics & { readonly count: number; readonly separatorHidden: true };
export type LoyaltyItemData = ItemBasics & { readonly eventId?: string; readonly separatorHidden: true };

export type ReorderMerchant = {
  readonly id: string;
  readonly name: string;
  readonly imageUrl?: string;
  readonly thumbnailImageUrl?: string;
  readonly provideCoupon: boolean;
  readonly provideDiscount: boolean;
  readonly lastOrderedAt?: string;
  readonly events?: ServerEvents;
};
export type ReorderItemData = ItemBasics & {
  readonly headerHidden: true;
  readonly separatorHidden: true;
  readonly merchants: readonly ReorderMerchant[];
};

export type FavoriteMerchant = Omit<ReorderMerchant, 'lastOrderedAt'> & Pick<MerchantDoc, 'isPartner' | 'isAvailable' | 'rating'>;
export type FavoriteItemData = ItemBasics & { readonly separatorHidden: true; readonly merchants: readonly FavoriteMerchant[] };

export type SectionItemData = {
  readonly icon: IconItemData;
  readonly 'image-banner': ImageBannerItemData;
  readonly 'title-image': TitleImageItemData;
  readonly merchant: MerchantItemData | MerchantRowData;
  readonly dish: DishItemData;
  readonly coupon: CouponItemData;
  readonly loyalty: LoyaltyItemData;
  readonly 'reorder-merchants': ReorderItemData;
  readonly 'favorite-merchants': FavoriteItemData;
  readonly 'food-feed': ItemBasics & FoodFeedData;
};
export type SectionItemKind = keyof SectionItemData;

export type DynamicSectionItem = {
  [Kind in SectionItemKind]: { readonly itemType: Kind; readonly data: SectionItemData[Kind] };
}[SectionItemKind];

/** The data of an item that the customer has pressed, with its place in the section. */
export type PressedItem = DynamicSectionItem['data'] & { readonly index?: number };

/** The sections of a home with its settings, or a further page of the list at its end. */
export type DynamicHomePage = Page<DynamicSectionModel> & {
  readonly search?: SearchDescriptor;
  /** Where further pages are. */
  readonly link?: ServerLink;
  readonly events?: ServerEvents;
  readonly config?: ViewConfig;
};
