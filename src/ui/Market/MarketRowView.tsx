import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { DynamicSectionModel, PressedItem } from '@/model/home/dynamicSection';
import type { MarketCollection } from '@/model/market/marketHome';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch } from '@/store/hooks';
import { getKessaMarket } from '@/store/market/actions';
import { DividerLine } from '@/ui/commons/DividerLine';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { View } from '@/ui/commons/View';
import { CollectionSection } from '@/ui/Home/collection/CollectionSection';
import { LoyaltyHomeSection } from '@/ui/Home/LoyaltyHomeSection';
import { CollectionGroupSection } from '@/ui/Home/sections/CollectionGroupSection';
import { CouponBoxSection } from '@/ui/Home/sections/CouponBoxSection';
import { DynamicSection } from '@/ui/Home/sections/DynamicSection';
import { FoodFeedSection } from '@/ui/Home/sections/FoodFeedSection';
import { FlashSaleSection } from '@/ui/Home/sections/flashSale/FlashSaleSection';
import { ReorderSection } from '@/ui/Home/sections/merchants/ReorderSection';
import { SectionHeader } from '@/ui/Home/sections/SectionHeader';
import { SubBannerContainer } from '@/ui/Home/sections/SubBannerContainer';
import { SubServicesContainer } from '@/ui/Home/sections/SubServicesContainer';
import { EventBannerSection } from '@/ui/Loyalty/events/EventBannerSection';
import { EventHubHomeSection } from '@/ui/Loyalty/events/EventHubHomeSection';
import { FrequencyEventSection } from '@/ui/Loyalty/stamps/FrequencyEventSection';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import type { MarketRow } from './marketRows';
import { TopBanners } from './TopBanners';

type Props = { readonly row: MarketRow; readonly storeId: string };

/** A row of the in-house store's home. */
export function MarketRowView({ row, storeId }: Props) {
  const dispatch = useDispatch();
  switch (row.type) {
    case 'banners':
      return <TopBanners banners={row.banners} storeId={storeId} />;
    case 'services':
      return <SubServicesContainer icons={row.services} />;
    case 'subBanners':
      return <SubBannerContainer subbanners={row.banners} />;
    case 'icons':
      return <Icons section={row.section} />;
    case 'coupons':
      return <CouponBoxSection couponSection={row} />;
    case 'stamps':
      return <FrequencyEventSection eventId={row.eventId} />;
    case 'loyalty':
      return <LoyaltyHomeSection />;
    case 'collection':
      return <Collection collection={row.collection} index={row.index} storeId={storeId} />;
    case 'group':
      return (
        <View>
          {row.group.theme === 'TYPE_B' ? <SectionSeparator /> : <SectionHeader title={row.group.name} />}
          <CollectionGroupSection data={row.group} sectionIndex={row.index} />
        </View>
      );
    case 'merchantsTitle':
      return <SectionHeader title={translate('main_list_title')} />;
    case 'merchant':
      return (
        <View WHITE>
          {!row.isFirst && <DividerLine type="separator" />}
          <MerchantListItem data={row.merchant} onPress={openMerchant} />
        </View>
      );
    case 'reorder':
      return <ReorderSection data={row} />;
    case 'flashSale':
      return <FlashSaleSection data={row.sale} currentKessaMarketStoreId={storeId} onFinish={() => dispatch(getKessaMarket.request(storeId))} />;
    case 'event':
      return <EventBannerSection data={row.event} />;
    case 'stories':
      return <FoodFeedSection data={row.stories} />;
    case 'eventHub':
      return <EventHubHomeSection data={row.card} />;
  }
}

const Icons = ({ section }: { readonly section: DynamicSectionModel }) => (
  <DynamicSection {...section} noScaleLastItem backgroundType="transparent" onItemPress={openIcon} style={styles.icons} />
);

function openIcon(item: PressedItem) {
  const { link = '', index, title } = item;
  sendEvent('Select Icon Section', { isKessaMarket: true, index, type: 'type' in item ? item.type : undefined, link, title });
  NavigationService.parseAndOpenRootUrl(link, 'iconSection');
}

function openMerchant({ id }: MerchantDoc, index?: number) {
  const from = 'home_merchant_section';
  sendEvent('Select NearbyMerchant', { isKessaMarket: true, id, from });
  NavigationService.navigate('Merchant', { merchantId: id, from_section: from, index_merchant: index });
}

type CollectionProps = { readonly collection: MarketCollection; readonly index: number; readonly storeId: string };

/** A group of products, with a button to all of them. */
function Collection({ collection: { id, name, description, link, merchants, dishes = [], metadata }, index, storeId }: CollectionProps) {
  const open = (event: object) => {
    NavigationService.navigate('MerchantList', { path: link, currentKessaMarketStoreId: storeId, from: 'collectionSection' });
    sendEvent('Collection View all', { isKessaMarket: true, collectionId: id, ...event });
  };
  return (
    <View WHITE>
      <SectionHeader title={name} description={description} onPress={() => open({ clickPosition: 'headerButton' })} />
      <CollectionSection
        data={merchants?.length ? merchants : dishes}
        sectionIndex={index}
        id={id}
        name={name}
        from="home_collection_section"
        isWide={metadata?.display?.displayInHome === 'big'}
        currentKessaMarketStoreId={storeId}
        onPressSeeAll={() => open({ from: 'home_collection_section', clickPosition: 'listButton' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  icons: { flex: 1, marginHorizontal: 10, marginVertical: 10 },
});
