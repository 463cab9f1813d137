import { getNavigationParam, type MerchantRecord } from '@/model/merchant/merchant';
import {
  FbStandardEventNames,
  InhouseMerchantEventNames,
  sendEvent,
  sendEventForInHouseMerchant,
  sendFbStandardEvent,
  sendScreen,
} from '@/platform/analytics';

/** Somebody opens a merchant's page. */
export function trackVisit(merchantId: string) {
  const fb = { fb_content_id: merchantId, fb_currency: 'VND' };
  sendEventForInHouseMerchant(merchantId, InhouseMerchantEventNames.inhouseMerchantVisit, { fb, amplitude: { merchantId } });
  sendFbStandardEvent({ eventName: FbStandardEventNames.viewContent, param: fb });
}

type Arrival = { readonly params: object; readonly previousScreen?: string; readonly location: boolean };

/** They see the merchant. */
export const trackArrival = (merchant: MerchantRecord, { params, previousScreen, location }: Arrival) =>
  sendScreen('Merchant', { ...getNavigationParam(merchant, params), 'previous screen': previousScreen, location });

export function trackFavorite(merchant: MerchantRecord, isFavorite: boolean) {
  const { merchantId, name, city, district, cuisine, allowcashlesstransaction, ispartner, category } = getNavigationParam(merchant);
  sendEvent(isFavorite ? 'Add Favorite Merchant' : 'Remove Favorite Merchant', {
    merchantId,
    name,
    city,
    district,
    cuisine,
    allowcashlesstransaction,
    ispartner,
    category,
  });
}
