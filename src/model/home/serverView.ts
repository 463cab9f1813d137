import type { Localised } from '@/i18n/ownText';
import type { TrackingEvent } from '@/model/app/analytics';
import type { FlashSaleTimeSlot } from '@/model/home/flashSale';
import type { MerchantDoc } from '@/model/merchant/merchant';

/** A style as the service sends it, with names for colours and thin lines. Views convert it with `toViewStyle`. */
export type ServerStyle = { readonly [property: string]: string | number | boolean | undefined | ServerStyle };

/** The analytics events that the service wants: "load" when a view is shown, "click" when an item or header is pressed. */
export type ServerEvents = Readonly<Record<string, readonly TrackingEvent[]>>;

/** What pressing an item opens. */
export const HomeItemDataType = {
  MERCHANT_COLLECTION: 'Merchant Collection',
  DISH_COLLECTION: 'Dish Collection',
  LINK: 'Link',
  MERCHANT_SEARCH: 'Merchant Search',
  FOOD_FEED: 'Food Feed',
} as const;
export type HomeItemDataType = (typeof HomeItemDataType)[keyof typeof HomeItemDataType];

export const ServerItemType = {
  DEFAULT: 'Default',
  IMAGE: 'Image Only',
  IMAGE_AND_TEXT: 'Image And Text',
  MERCHANT_CARD: 'Merchant Card',
  MERCHANT_ROW: 'Merchant List Item',
  DISH_CARD: 'Product Card',
  DISH_ROW: 'Product List Item',
  PROMOTION: 'Promotion',
  LOYALTY: 'Loyalty',
  REORDER_MERCHANTS: 'Reorder Merchants',
  FAVORITE_MERCHANTS: 'Favorite Merchants',
} as const;
export type ServerItemType = (typeof ServerItemType)[keyof typeof ServerItemType];

/** Data of the merchant, dish or promotion behind an item. */
export type ServerItemProperties = Partial<Omit<MerchantDoc, 'rating'>> & {
  /** The score as a text for display. */
  readonly rate?: string;
  readonly totalRatings?: string;
  readonly hasPromotion?: boolean;
  readonly promoBadgeUrl?: string;
  readonly isDiscounted?: boolean;
  readonly merchantId?: string;
  readonly merchantName?: string;
  readonly price?: number;
  readonly originalPrice?: number;
  readonly total?: number;
};

export type ServerItem = {
  readonly itemType?: string;
  readonly id?: string;
  readonly title?: string;
  readonly description?: string;
  readonly imageUrl?: string;
  readonly thumbnailImageUrl?: string;
  readonly image?: { readonly ratio?: number; readonly resizeMode?: ResizeMode; readonly position?: string };
  readonly style?: ItemStyleSheets;
  readonly properties?: ServerItemProperties;
  readonly dataType?: HomeItemDataType;
  readonly link?: string;
  readonly events?: ServerEvents;
  readonly impressionUrl?: string;
  readonly clickUrl?: string;
  readonly distance?: number;

  // The layout of single kinds of items.
  readonly label?: string;
  readonly labelType?: string;
  readonly iconType?: string;
  readonly iconSize?: number;
  readonly horizontal?: boolean;
  readonly noBorder?: boolean;
  readonly showIconPlaceholder?: boolean;
  readonly defaultImageHidden?: boolean;
  readonly borderHidden?: boolean;
  readonly marginHorizon?: number;
  readonly marginVertical?: number;
  readonly imageSize?: number;
  readonly imageShape?: string;
  readonly layoutType?: string;
  readonly cardPadding?: number;
  readonly cardRatio?: number;
};

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center';

type ItemStyleSheets = {
  readonly styleSheet?: ServerStyle;
  readonly itemStyleSheet?: ServerStyle;
  readonly itemContentStyleSheet?: ServerStyle;
  readonly imageStyleSheet?: ServerStyle;
  readonly titleStyleSheet?: ServerStyle;
  readonly titleNumberOfLines?: number;
  readonly descriptionStyleSheet?: ServerStyle;
  readonly descriptionNumberOfLines?: number;
};

/** An item, or a wrapper with an item and the look of its place. */
export type ServerDocument = ServerItem & { readonly dataBody?: { readonly docs?: readonly ServerItem[] } };

export type ServerPage = {
  readonly docs?: readonly (ServerDocument | null)[];
  readonly page?: number | string;
  readonly pages?: number | string;
  readonly limit?: number;
  readonly total?: number;
};

/** The address of further data. */
export type ServerLink = { readonly url: string; readonly method?: string | null };

/** One section, as the service describes it. */
export type ServerComponent = {
  readonly globalId?: string;
  readonly title?: string;
  readonly description?: string;
  readonly iconUrl?: string;
  /** The address of the section's own data: further pages of a list, or a flash sale. */
  readonly dataUrl?: string;
  readonly dataMethod?: string;
  readonly metadata?: { readonly canLoadMore?: boolean };
  readonly isHidden?: boolean;
  readonly header?: ServerHeader;
  readonly display?: {
    readonly type?: string;
    readonly itemType?: string;
    readonly style?: {
      readonly rows?: number;
      readonly columns?: number;
      readonly horizontalDirection?: boolean;
      readonly topToBottom?: boolean;
      readonly leftToRight?: boolean;
      readonly fillRemainSpace?: boolean;
      readonly noItemSpacing?: boolean;
      readonly backgroundType?: string;
      readonly styleSheet?: ServerStyle;
    };
    readonly carousel?: { readonly autoPlay?: boolean; readonly autoPlayInterval?: number; readonly loop?: boolean; readonly itemWidth?: number };
  };
  readonly dataBody?: ServerPage & {
    readonly metadata?: {
      readonly viewMoreUrl?: string;
      readonly promoBadgeUrl?: string;
      readonly navigationData?: {
        /** Dishes of the in-house store. */
        readonly specificLayout?: boolean;
        readonly isMerchantList?: boolean;
        readonly showRecommendMerchants?: boolean;
        readonly description?: string | Localised;
      };
    };
  };
};

export type ServerHeader = {
  readonly type?: string;
  readonly leftImageUrl?: string;
  readonly rightImageUrl?: string;
  readonly headerStyleSheet?: ServerStyle;
  readonly headerTitleStyleSheet?: ServerStyle;
  readonly headerDescriptionStyleSheet?: ServerStyle;
  readonly headerLeftImageStyleSheet?: ServerStyle;
  readonly headerRightImageStyleSheet?: ServerStyle;
  readonly events?: ServerEvents;
  readonly isInCountdownTime?: boolean;
  readonly id?: string;
  readonly name?: string;
  readonly link?: string;
  readonly timeSlots?: { readonly times?: readonly FlashSaleTimeSlot[]; readonly startDate?: string; readonly endDate?: string };
};

/** The first page of home, or of the home of one service. */
export type HomeApiV3Response = {
  readonly header?: { readonly search?: SearchDescriptor };
  readonly components?: readonly ServerComponent[];
  readonly events?: ServerEvents;
  readonly config?: ViewConfig;
};

/** Parameters for searches that begin on this screen; `type` is also used for suggestions. */
export type SearchDescriptor = { readonly params?: Readonly<Record<string, string>> };

/** Which of the app's own shortcuts are shown on the screen. */
export type ViewConfig = { readonly showBasketIcon?: boolean; readonly showOngoingOrders?: boolean };

export type HomePageResponse = { readonly dataBody: ServerPage };
