import type { DishItemData, ImageBannerItemData, MerchantItemData, PressedItem, SectionHeaderProps } from '@/model/home/dynamicSection';
import { HomeItemDataType } from '@/model/home/serverView';
import { IMerchantType } from '@/model/merchant/merchant';
import { addToQuery } from '@/navigation/links';
import { NavigationService } from '@/navigation/NavigationService';
import { openAdPage } from '@/navigation/openAdPage';
import { isPageAddress } from '@/platform/addresses';
import { sendEvent } from '@/platform/vendors/analytics';

/** The possible data of a pressed merchant, dish or other item. */
type Item = PressedItem &
  Partial<MerchantItemData & DishItemData & Pick<ImageBannerItemData, 'clickUrl'>> & {
    readonly sectionIndex?: number;
    readonly isRecommendMerchant?: boolean;
  };

const withTitle = ({ link = '', title }: { readonly link?: string; readonly title?: string }) => link && addToQuery(link, { title });

/** Opens the screen behind an item. The links get the item's title as a parameter. */
export function openItem(pressed: PressedItem, link = withTitle(pressed)) {
  const item = pressed as Item;
  const { merchantId = '', dishId } = item;
  if (item.clickUrl) return openAdPage(pressed.link ?? '');
  switch (item.dataType) {
    case HomeItemDataType.DISH_COLLECTION:
      return NavigationService.navigate('Merchant', { merchantId, presentDishId: dishId });
    case HomeItemDataType.MERCHANT_COLLECTION:
      return openCollected(item);
    case HomeItemDataType.MERCHANT_SEARCH:
      sendEvent('Select NearbyMerchant', { isKessaMarket: false, id: merchantId, from: 'home_merchant_section' });
      return openMerchant(item, 'home_merchant_section');
    case HomeItemDataType.FOOD_FEED:
      return NavigationService.openUrl(link);
    default:
      return openLink(link);
  }
}

/** Opens the service's pages inside the app. */
function openLink(link: string) {
  if (isPageAddress(link)) NavigationService.navigate('WebView', { uri: link });
  else NavigationService.openUrl(link);
}

/** The merchant's page reports the other data to analytics. */
const openMerchant = ({ merchantId = '', isRecommendMerchant, index }: Item, from: string) =>
  NavigationService.navigate('Merchant', { merchantId, isRecommendMerchant, from_section: from, index_merchant: index });

function openCollected(item: Item) {
  const from = 'home_collection_section';
  const { merchantId: id, merchantName: name, isPartner, recommendMenu, index, title, sectionIndex } = item;
  openMerchant(item, from);
  if (item.isRecommendMerchant) {
    const type = IMerchantType.RECOMMEND;
    sendEvent('Select Recommend Merchant', { id, name, isPartner, recommendMenu, type, from_section: from, index_merchant: index });
  } else {
    sendEvent('Select Collection', { id, title, sectionIndex, itemIndex: index, from_section: from, merchantId: id });
  }
}

/** Opens the screen behind a section's headline. */
export function openHeader(header: SectionHeaderProps, path = withTitle(header)) {
  const { isSpecificLayout: isKessaMarket, isMerchantList, showRecommendedMerchants } = header;
  if (path === '') return;
  if (!isMerchantList) return NavigationService.openUrl(path);
  const from = showRecommendedMerchants ? 'collectionSection' : null;
  NavigationService.navigate('MerchantList', { path, isKessaMarket, from });
}
