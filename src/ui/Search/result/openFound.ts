import { getAddressTitle } from '@/model/address/address';
import type { DishRecord } from '@/model/merchant/dish';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { SubHomeType } from '@/model/search/searchTarget';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import type { RootState } from '@/store';
import { selectAddress } from '@/store/address/address';
import { selectUsersAddressSectionData } from '@/store/address/addressScreen';

type Found = { readonly merchant: MerchantDoc; readonly keyword: string; readonly index: number };

/** The delivery address for analytics, with the name of the saved address at that place. */
function describeDelivery(state: RootState) {
  const current = selectAddress(state);
  const saved = selectUsersAddressSectionData(state)[0]?.data.find(({ lat, lng }) => lat === current.lat && lng === current.lng);
  return { toAddressLat: current.lat, toAddressLong: current.lng, toAddress: getAddressTitle(saved ?? current) };
}

export function openFoundMerchant({ merchant, keyword, index }: Found, subHomeType: SubHomeType, state: RootState) {
  const { id: merchantId, name: merchantName } = merchant;
  const place = subHomeType === SubHomeType.DEFAULT ? 'search' : `search_${subHomeType}`;
  NavigationService.navigate('Merchant', { merchantId, index_merchant: index, from_section: place });
  sendEvent('Select SearchMerchant', { type: 'Merchant', index, merchantName, merchantId, keyword, deliveryDistance: describeDelivery(state) });
}

export function tellFoundDish({ merchant, keyword, index }: Found, dish: DishRecord) {
  const { originalPrice = 0, price } = dish;
  sendEvent('Select SearchMerchant', {
    type: 'Dish',
    index,
    dishName: dish.name,
    dishId: dish.id,
    isDiscounted: originalPrice > 0 && originalPrice !== price,
    merchantName: merchant.name,
    merchantId: merchant.id,
    keyword,
  });
}
