/*
 * Turns one section item into the card for its `itemType` and connects its presses.
 * `SectionItemRenderer` puts an error boundary around `ItemCard`, which looks the component up in
 * `cards`, fills in missing data and hands over width, style and handlers. For an item with a
 * `clickUrl`, an `NcrItem` around the card takes the style and the handlers instead. The food feed
 * and the favourites are loaded lazily.
 */
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DynamicSectionItem, PressedItem, SectionItemData, SectionItemKind } from '@/model/home/dynamicSection';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { lazyView } from '@/ui/commons/lazyView';
import { NcrItem } from '@/ui/commons/Ncr/NcrItem';
import { extractTestProps } from '@/ui/commons/testProps';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { View } from '@/ui/commons/View';
import { CouponBoxSection } from './CouponBoxSection';
import type { CardProps } from './cards/CardTouchable';
import { DishInfoCard } from './cards/DishInfoCard';
import { ImageBanner } from './cards/ImageBanner';
import { LoyaltyItem } from './cards/LoyaltyItem';
import { MerchantInfoCard } from './cards/MerchantInfoCard';
import { SimpleIconWithLabel } from './cards/SimpleIconWithLabel';
import { TitleImageCard } from './cards/TitleImageCard';
import { ComingMerchants } from './merchants/ComingMerchants';
import { ReorderSection } from './merchants/ReorderSection';

/** Sections that only some customers have load later, because they are further down. */
const FavoriteSection = keepRoom(
  216,
  lazyView(() => import('./merchants/FavoriteSection'), { standIn: <ComingMerchants /> }),
);
/**
 * Has no `keepRoom`: the section draws nothing without a link or articles, and a minimum height
 * would then remain as an empty gap.
 */
const FoodFeedSection = lazyView(() => import('./FoodFeedSection'));

/** Keeps the space free until the view has loaded, so that nothing below moves. */
function keepRoom<Props extends object>(minHeight: number, Content: ComponentType<Props>) {
  // Must be called at module level and not while rendering, because each call creates a new
  // component type, and a new type on each render would mount the content again.
  return (properties: Props) => (
    <View style={{ minHeight }}>
      <Content {...properties} />
    </View>
  );
}

/** The section decides what pressing an item does. */
export type ItemHandler = (item: PressedItem) => void;

type Props = {
  readonly item: DynamicSectionItem;
  /** The position in the section. */
  readonly index?: number;
  readonly onPress?: ItemHandler;
  readonly onLongPress?: ItemHandler;
  readonly width?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
};

/**
 * The mapped type demands an entry for each kind, so a kind added to the model does not compile
 * until it has a card here.
 */
const cards: { readonly [Kind in SectionItemKind]: ComponentType<CardProps<SectionItemData[Kind]>> } = {
  dish: DishInfoCard,
  merchant: MerchantInfoCard,
  icon: SimpleIconWithLabel,
  'title-image': TitleImageCard,
  'image-banner': ImageBanner,
  coupon: CouponBoxSection,
  loyalty: LoyaltyItem,
  'food-feed': FoodFeedSection,
  'reorder-merchants': ReorderSection,
  'favorite-merchants': FavoriteSection,
};

/** Draws an item with the card for its type. If that fails, its place stays empty. */
export const SectionItemRenderer = (properties: Props) => (
  <ErrorBoundary record={properties.item}>
    <ItemCard {...properties} />
  </ErrorBoundary>
);

function ItemCard({ item, index, onPress, onLongPress, width, style, testID }: Props) {
  // The type of an item is known only at run time, so the cast admits that the lookup can fail. An
  // unknown type draws nothing.
  const Card = cards[item.itemType] as ComponentType<CardProps<DynamicSectionItem['data']>> | undefined;
  if (!Card) return null;
  // The service may send an item without data.
  const data = item.data ?? {};
  // The cast only makes the two addresses readable for all kinds; on data that lacks them they are
  // undefined.
  const { clickUrl, impressionUrl } = data as SectionItemData['image-banner'];
  const place = [style, toViewStyle(data.style)];
  // Without a handler this gives undefined and not an empty function, so the receiver can tell
  // that there is nothing to press. The data is spread after `index`, so an `index` in the data
  // itself would win.
  const tell = (handler?: ItemHandler) => handler && (() => handler({ index, ...data }));
  const card = { data, width, ...extractTestProps({ testID }, 'content') };
  // Here the card takes the style and the handlers itself. In the wrapped case below it gets
  // neither, or margins would apply twice and there would be two receivers for one press.
  if (!clickUrl) return <Card {...card} style={place} onPress={tell(onPress)} onLongPress={tell(onLongPress)} />;
  return (
    <NcrItem
      activeOpacity={0.8}
      impressionUrl={impressionUrl}
      clickUrl={clickUrl}
      onPress={tell(onPress)}
      onLongPress={tell(onLongPress)}
      style={place}
    >
      <Card {...card} />
    </NcrItem>
  );
}
