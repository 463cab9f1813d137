import { AnalyticsTarget, type EventProperties } from '@/model/app/analytics';
import { build } from '@/platform/build';
import { withoutSecrets } from '@/utils/withoutSecrets';
import { mayTellBraze, sendAmplitudeEvent, toFacebookForm } from './analytics';
import { logEvent } from './attribution';
import { callVendor } from './callVendor';

const { AMPLITUDE, BRAZE, FACEBOOK, FIREBASE } = AnalyticsTarget;

type Purchase = {
  readonly productId: string;
  readonly price: number;
  readonly currencyCode?: string;
  readonly quantity: number;
  /** Contains a "dish_…" for each line of the order, as JSON text. */
  readonly purchaseProperties: EventProperties;
};

/** Reports the value of an order to all targets. */
export function logPurchase({ productId, price, currencyCode = 'VND', quantity, purchaseProperties }: Purchase) {
  const properties = withoutSecrets(purchaseProperties);
  const { merchantid, dishtotalprice = 0, totalprice = 0, id, coupon } = properties;
  const amount = Math.trunc(price) || 0;
  if (mayTellBraze()) callVendor(BRAZE, 'logPurchase', productId, String(price), currencyCode, Math.trunc(quantity), properties);
  callVendor(FACEBOOK, 'logPurchase', amount, currencyCode, {
    fb_content_id: JSON.stringify([merchantid]),
    fb_content: JSON.stringify([{ id: merchantid, quantity: 1, item_price: amount }]),
    fb_currency: currencyCode,
    fb_num_items: 1,
  });
  const eventProperties = { currencyCode, ...properties };
  callVendor(AMPLITUDE, 'logRevenue', { productId, price: amount, quantity: Math.trunc(quantity), eventProperties });
  logEvent('af_revenue', { af_content_id: productId, af_currency: currencyCode, af_revenue: String(dishtotalprice), price: String(totalprice) });
  const dishes = Object.entries(properties).flatMap(([key, dish]) => (key.startsWith('dish_') ? JSON.parse(String(dish)) : []));
  callVendor(FIREBASE, 'logPurchase', {
    items: dishes.map(({ dishId, name, category }) => ({ item_id: dishId, item_name: name, item_category: category })),
    currency: currencyCode,
    value: totalprice,
    transaction_id: id,
    coupon,
  });
}

export const FbStandardEventNames = {
  search: 'fb_mobile_search',
  viewContent: 'fb_mobile_content_view',
  addToCart: 'fb_mobile_add_to_cart',
  purchase: 'fb_mobile_purchase',
} as const;

/** Sends one of Facebook's standard events; an amount above 0 is its value. */
export function sendFbStandardEvent({ eventName, param }: { readonly eventName: string; readonly param?: EventProperties }, amount = 0) {
  const properties = toFacebookForm({ fb_content_type: JSON.stringify(['product', 'local_service_business']), ...param });
  callVendor(FACEBOOK, 'logEvent', eventName, ...(amount > 0 ? [amount] : []), properties);
}

/** Events at the merchants of two brands. */
export const InhouseMerchantEventNames = {
  inhouseMerchantVisit: 'mc_visit',
  inhouseProductsView: 'products_view',
  inhouseProductsAddToCart: 'products_add_to_cart',
  inhouseMerchantPurchased: 'purchased',
  inhouseMerchantInitiateCheckout: 'initiate_checkout',
} as const;
type InhouseMerchantEventName = (typeof InhouseMerchantEventNames)[keyof typeof InhouseMerchantEventNames];

const brands = [
  { prefix: 'drowsel', merchantIds: build.drowselMerchantIds.split(',') },
  { prefix: 'nannoor', merchantIds: build.nannoorMerchantIds.split(',') },
];

type BrandPayloads = { readonly fb?: EventProperties & { readonly amount?: number }; readonly amplitude?: EventProperties };

/** Sends an event for the merchant's brand, if it is one of the two. */
export function sendEventForInHouseMerchant(merchantId: string, suffix: InhouseMerchantEventName, { fb, amplitude }: BrandPayloads) {
  const brand = brands.find(({ merchantIds }) => merchantId !== '' && merchantIds.includes(merchantId));
  if (!brand) return;
  const eventName = `${brand.prefix}_${suffix}`;
  if (fb) sendFbStandardEvent({ eventName, param: fb }, fb.amount);
  if (amplitude) sendAmplitudeEvent(eventName, amplitude);
}
