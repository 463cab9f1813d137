/*
 * Converts the service's items into the data that the app's item kinds need. `convertItem` picks
 * the converter by the item's type, and `getBasics` supplies the part that they share. Merchants
 * have three forms: a card from `toMerchant`, a row from `convertLegacyMerchantItemData`, and an
 * entry in one combined item from `toKnownMerchant`. The section's conversion chooses the row and
 * the combined item itself and calls their converters directly.
 */
import type {
  DishItemData,
  DynamicSectionItem,
  FavoriteItemData,
  IconItemData,
  ImageBannerItemData,
  MerchantItemData,
  MerchantRowData,
  ReorderItemData,
  TitleImageItemData,
} from '@/model/home/dynamicSection';
import { transformEvents } from '@/model/home/serverEvents';
import { type ServerDocument, type ServerItem, ServerItemType } from '@/model/home/serverView';
import { IMerchantAvailableType } from '@/model/merchant/merchant';
import { getPriceText } from '@/model/price';

/** The item in a document, or the document itself if it is one. */
export const getItem = (document: ServerDocument): ServerItem => document.dataBody?.docs?.[0] ?? document;

const getStyles = ({ style }: ServerItem) => ({ style: style?.itemStyleSheet, contentStyle: style?.itemContentStyleSheet });

/**
 * Sets its keys even where the item has no value. Spread after an item's `properties`, it
 * therefore replaces entries of the same name there, if need be with undefined.
 */
const getBasics = (item: ServerItem) => ({
  ...getStyles(item),
  events: transformEvents(item),
  dataType: item.dataType,
  link: item.link,
  title: item.title,
});

/**
 * Only the explicit closed value closes a merchant; missing properties or a missing value count as
 * open.
 */
const isOpen = ({ properties }: ServerItem) => properties?.checkAvailability !== IMerchantAvailableType.MERCHANT_CLOSED;

/**
 * Also serves items of unknown types, so it needs no particular field: without any it gives a
 * round icon with ratio 1. An item with the title 'Mart' and no picture gets the label 'Mart';
 * with a picture and no label it gets none.
 */
const toIcon = (item: ServerItem): IconItemData => ({
  ...getBasics(item),
  imageUri: item.imageUrl,
  iconType: item.iconType ?? 'circle',
  iconSize: item.iconSize,
  iconRatio: item.image?.ratio ?? 1,
  marginHorizon: item.marginHorizon,
  marginVertical: item.marginVertical,
  resizeMode: item.image?.resizeMode,
  // Without a picture the title is all that there is to show.
  label: item.label ?? (item.imageUrl ? undefined : item.title),
  labelType: item.labelType,
  horizontal: item.horizontal ?? false,
  noBorder: item.noBorder ?? false,
  showIconPlaceholder: item.showIconPlaceholder ?? false,
  defaultImageHidden: item.defaultImageHidden ?? false,
});

/**
 * An item that says nothing about its looks gets a contained picture, no border and a margin of 4.
 * The ratio has no default and can be undefined.
 */
const toImageBanner = (item: ServerItem): ImageBannerItemData => ({
  ...getBasics(item),
  imageStyle: item.style?.imageStyleSheet,
  imageUrl: item.imageUrl,
  ratio: item.image?.ratio,
  resizeMode: item.image?.resizeMode ?? 'contain',
  borderHidden: item.borderHidden ?? true,
  marginHorizon: item.marginHorizon ?? 4,
  impressionUrl: item.impressionUrl,
  clickUrl: item.clickUrl,
});

/**
 * Title and description are limited to two lines each unless the style gives its own number.
 */
const toTitleImage = (item: ServerItem): TitleImageItemData => ({
  ...getBasics(item),
  titleStyle: item.style?.titleStyleSheet,
  numberOfLinesTitle: item.style?.titleNumberOfLines ?? 2,
  description: item.description,
  descriptionStyle: item.style?.descriptionStyleSheet,
  numberOfLinesDescription: item.style?.descriptionNumberOfLines ?? 2,
  imageStyle: item.style?.imageStyleSheet,
  imageUri: item.imageUrl,
  ratio: item.image?.ratio,
  imagePosition: item.image?.position,
});

const toMerchant = (item: ServerItem): MerchantItemData => {
  // `rate` and `totalRatings` are taken out here because the card has them as `rating` and
  // `ratingCount`; the remaining properties pass through under their own names.
  const { rate, totalRatings, hasPromotion = false, ...merchant } = item.properties ?? {};
  // The order matters: the properties come first, so that the item's own fields win. `merchantId`,
  // for one, is the item's id even if the properties hold another.
  return {
    ...merchant,
    ...getBasics(item),
    merchantId: item.id,
    merchantName: item.title,
    merchantDescription: item.description,
    imageUri: item.imageUrl,
    imageSize: item.imageSize ?? null,
    cardPadding: item.cardPadding ?? 0,
    cardRatio: item.cardRatio ?? null,
    imageShape: item.imageShape ?? 'rounded-rect',
    layoutType: item.layoutType ?? 'vertical',
    rating: rate,
    ratingCount: totalRatings,
    hasPromotion,
  };
};

/** A merchant as a row of a vertical list. */
export const convertLegacyMerchantItemData = (item: ServerItem, index: number): MerchantRowData => {
  // Takes out the properties that the row has under other names or in another shape. Ratings
  // default to empty text because the row's `rating` is an object that has to be there.
  const { rate = '', totalRatings = '', hasPromotion = false, isDiscounted, ...merchant } = item.properties ?? {};
  // `isAvailable` follows `checkAvailability`, while the property of that name moves to
  // `isLegacyAvailable`. An explicit `provideCoupon` of false stays false even with
  // `hasPromotion`, which only fills in for a missing value. The fixed `layoutType` is what
  // `isMerchantRow` tells rows from cards by.
  return {
    ...merchant,
    ...getBasics(item),
    index,
    id: item.id ?? '',
    name: item.title ?? '',
    imageUrl: item.imageUrl,
    thumbnailImageUrl: item.thumbnailImageUrl,
    layoutType: 'horizontal-large',
    recommendMenu: item.description,
    provideCoupon: merchant.provideCoupon ?? hasPromotion,
    provideDiscount: isDiscounted,
    isAvailable: isOpen(item),
    isLegacyAvailable: merchant.isAvailable,
    rating: { score: rate, totalRatings },
  };
};

/**
 * Here the item's id is that of the dish, and the merchant comes from the properties; in
 * `toMerchant` the item's id is the merchant's.
 */
const toDish = (item: ServerItem): DishItemData => ({
  ...getBasics(item),
  dishId: item.id,
  merchantId: item.properties?.merchantId,
  merchantName: item.properties?.merchantName,
  imageUri: item.imageUrl,
  imageSize: item.imageSize ?? null,
  imageRatio: item.image?.ratio,
  resizeMode: item.image?.resizeMode,
  cardPadding: item.cardPadding ?? 0,
  imageShape: item.imageShape ?? 'rounded-rect',
  layoutType: item.layoutType ?? 'vertical',
  name: item.title,
  price: getPriceText(item.properties?.price),
  originalPrice: getPriceText(item.properties?.originalPrice),
  description: item.description,
  distance: item.distance,
});

/**
 * The part that reordered and favourite merchants share. The events are filled from the merchant
 * itself, so one combined item still has separate events for its merchants.
 */
const toKnownMerchant = (item: ServerItem) => ({
  id: item.id ?? '',
  name: item.title ?? '',
  imageUrl: item.imageUrl,
  thumbnailImageUrl: item.imageUrl,
  provideCoupon: item.properties?.hasPromotion ?? false,
  provideDiscount: item.properties?.hasPromotion ?? false,
  events: transformEvents(item),
});

/** All merchants of a section as one item. */
export const convertReorderItemData = (documents: readonly ServerDocument[]): ReorderItemData => ({
  headerHidden: true,
  separatorHidden: true,
  merchants: documents.map(getItem).map((item) => ({ ...toKnownMerchant(item), lastOrderedAt: item.properties?.lastOrderedAt })),
});

/**
 * Order and duplicates stay as the service sent them. An empty list would give an item without
 * merchants, which `toItems` prevents by checking first. The rating is an object as in a row, not
 * two texts as in a card.
 */
export const convertFavoriteMerchantData = (documents: readonly ServerDocument[]): FavoriteItemData => ({
  separatorHidden: true,
  merchants: documents.map(getItem).map((item) => ({
    ...toKnownMerchant(item),
    isPartner: item.properties?.isPartner ?? false,
    isAvailable: isOpen(item),
    rating: { score: item.properties?.rate ?? '', totalRatings: item.properties?.totalRatings ?? '' },
  })),
});

/** Converts an item by its type; one of an unknown type becomes an icon. */
export function convertItem(item: ServerItem): DynamicSectionItem {
  // An item without a type also ends in the default case.
  switch (item.itemType) {
    case ServerItemType.IMAGE:
      return { itemType: 'image-banner', data: toImageBanner(item) };
    case ServerItemType.IMAGE_AND_TEXT:
      return { itemType: 'title-image', data: toTitleImage(item) };
    // Both types give a card, and the item's `layoutType` decides its form. Row data comes from
    // vertical lists and further pages instead.
    case ServerItemType.MERCHANT_CARD:
    case ServerItemType.MERCHANT_ROW:
      return { itemType: 'merchant', data: toMerchant(item) };
    case ServerItemType.DISH_CARD:
    case ServerItemType.DISH_ROW:
      return { itemType: 'dish', data: toDish(item) };
    case ServerItemType.PROMOTION:
      return { itemType: 'coupon', data: { ...getBasics(item), separatorHidden: true, count: item.properties?.total ?? 0 } };
    case ServerItemType.LOYALTY:
      // The event's id is in the properties; the item's own id isn't used here.
      return { itemType: 'loyalty', data: { ...getBasics(item), separatorHidden: true, eventId: item.properties?.id } };
    // In other sections each merchant is an item of its own.
    case ServerItemType.REORDER_MERCHANTS:
      // The converter expects documents, and a plain item counts as one because `getItem` returns
      // it unchanged if it wraps nothing.
      return { itemType: 'reorder-merchants', data: convertReorderItemData([item]) };
    case ServerItemType.FAVORITE_MERCHANTS:
      return { itemType: 'favorite-merchants', data: convertFavoriteMerchantData([item]) };
    default:
      return { itemType: 'icon', data: toIcon(item) };
  }
}
