import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type CollectionItem, getCollectionItems } from '@/model/home/collectionItem';
import { IMerchantType } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectDishRoute } from '@/store/app/remoteConfigs';
import { useStore } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { LongList } from '@/ui/commons/list/LongList';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CompactMerchantCard } from './CompactMerchantCard';
import { MediumMerchantCard } from './MediumMerchantCard';

type Props = {
  readonly data: readonly (CollectionItem | null)[];
  readonly id: string;
  readonly name?: string;
  readonly sectionIndex?: number;
  /** The part of a screen that shows it, for analytics. */
  readonly from?: string;
  readonly isWide?: boolean;
  readonly isCompactMerchant?: boolean;
  readonly hasRating?: boolean;
  readonly isRecommendMerchant?: boolean;
  /** The branch of the in-house store whose dishes these are. */
  readonly currentKessaMarketStoreId?: string;
  readonly onPressSeeAll?: () => void;
};

/** The width of a card's place and the height of all cards, for each layout. */
const layouts = {
  medium: { width: 156, height: 255 },
  wide: { width: 312, height: 250 },
  compact: { width: 100, height: 170 },
  compactWithRating: { width: 100, height: 192 },
} as const;

/** The merchants of a collection side by side, with a button to the whole list. */
export function CollectionSection({ data, isWide = false, isCompactMerchant = false, hasRating = false, onPressSeeAll, ...source }: Props) {
  const { currentKessaMarketStoreId: storeId } = source;
  const open = useOpenItem(source);
  const layout = layouts[isCompactMerchant ? (hasRating ? 'compactWithRating' : 'compact') : isWide ? 'wide' : 'medium'];
  const items = getCollectionItems(data);
  return (
    <View WHITE style={{ height: layout.height }}>
      <LongList
        horizontal
        rows={onPressSeeAll ? [...items, null] : items}
        getKey={(item) => item?.id ?? 'all'}
        getType={(item) => (item ? 'merchant' : 'all')}
        estimateSize={() => layout.width}
        renderRow={(item) => {
          if (!item) return <SeeAllTile isCompact={isCompactMerchant} isWide={isWide} onPress={onPressSeeAll} />;
          const press = (pressed: CollectionItem) => open(pressed, items.indexOf(item));
          return (
            <View style={{ width: layout.width }}>
              {isCompactMerchant ? (
                <CompactMerchantCard data={item} storeId={storeId} onPress={press} />
              ) : (
                <MediumMerchantCard data={item} isWide={isWide} storeId={storeId} onPress={press} />
              )}
            </View>
          );
        }}
        contentContainerStyle={isCompactMerchant ? styles.compactRow : styles.row}
      />
    </View>
  );
}

type Source = Pick<Props, 'id' | 'name' | 'sectionIndex' | 'from' | 'isRecommendMerchant' | 'currentKessaMarketStoreId'>;

function useOpenItem({ id, name, sectionIndex, from, isRecommendMerchant, currentKessaMarketStoreId }: Source) {
  const { getState } = useStore();
  return (item: CollectionItem, index: number) => {
    if (currentKessaMarketStoreId) {
      const route = selectDishRoute(getState());
      NavigationService.navigate(route, { merchantId: currentKessaMarketStoreId, dishId: item.id, isKessaMarket: true });
    } else {
      NavigationService.navigate('Merchant', { merchantId: item.id, isRecommendMerchant, from_section: from, index_merchant: index });
    }
    if (isRecommendMerchant) {
      const { isPartner, recommendMenu } = item;
      sendEvent('Select Recommend Merchant', {
        id: item.id,
        name: item.name,
        isPartner,
        recommendMenu,
        type: IMerchantType.RECOMMEND,
        from_section: from,
        index_merchant: index,
      });
    } else {
      sendEvent('Select Collection', { itemIndex: index, from_section: from, merchantId: item.id, id, title: name, sectionIndex });
    }
  };
}

type TileProps = { readonly isCompact: boolean; readonly isWide: boolean; readonly onPress?: () => void };

const SeeAllTile = ({ isCompact, isWide, onPress }: TileProps) => (
  <Touchable GREY_100 onPress={onPress} style={[styles.tile, isWide && styles.wideTile, isCompact && styles.compactTile]}>
    <Icon name="Forward" fill={ColorPalette.MINT_400} />
    <Text title4MedWithoutLineHeight MINT_400 style={styles.words}>
      {translate(isCompact ? 'recommended_merchant.see_all' : 'main_collection_see_all')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: 4 },
  compactRow: { paddingHorizontal: 16 },
  tile: {
    width: 114,
    height: 144,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    marginTop: 4,
    marginHorizontal: 12,
    paddingHorizontal: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: ColorPalette.BLACK_BORDER_RGB,
  },
  wideTile: { height: 170 },
  compactTile: { width: 88, height: 88, marginTop: 0, marginHorizontal: 0, paddingHorizontal: 0 },
  words: { textAlign: 'center' },
});
