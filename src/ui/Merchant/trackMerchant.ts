import { getNavigationParam, type MerchantRecord } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { checkLocationEnabled } from '@/platform/place/checkLocationEnabled';
import { sendEvent, sendScreen } from '@/platform/vendors/analytics';
import { FbStandardEventNames, InhouseMerchantEventNames, sendEventForInHouseMerchant, sendFbStandardEvent } from '@/platform/vendors/salesEvents';

/** Reports that the customer has opened a merchant's page. */
export function trackVisit(merchantId: string) {
  const fb = { fb_content_id: merchantId, fb_currency: 'VND' };
  sendEventForInHouseMerchant(merchantId, InhouseMerchantEventNames.inhouseMerchantVisit, { fb, amplitude: { merchantId } });
  sendFbStandardEvent({ eventName: FbStandardEventNames.viewContent, param: fb });
}

/** Reports that the merchant has loaded; `params` contains the origin of the visit. */
export async function trackArrival(merchant: MerchantRecord, params: object) {
  sendScreen('Merchant', {
    ...getNavigationParam(merchant, params),
    'previous screen': NavigationService.getRouteBefore(),
    location: await checkLocationEnabled(),
  });
}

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
