import { FbStandardEventNames, InhouseMerchantEventNames, sendEventForInHouseMerchant, sendFbStandardEvent } from '@/platform/vendors/salesEvents';

const { inhouseProductsView, inhouseProductsAddToCart } = InhouseMerchantEventNames;

/** Reports that the customer has opened a dish. */
export function trackDishView(merchantId: string, dishId: string) {
  const viewed = { dishId, merchantId };
  const fb = { fb_content_id: dishId, fb_currency: 'VND', fb_content: JSON.stringify(viewed) };
  sendEventForInHouseMerchant(merchantId, inhouseProductsView, { fb, amplitude: viewed });
}

type Choice = { readonly merchantId: string; readonly dishId: string; readonly quantity: number; readonly price: number };

/** Reports that the customer has added a dish. The price of the options isn't included. */
export function trackAddToCart({ merchantId, dishId, quantity, price }: Choice) {
  const amount = price * quantity;
  const dishes = [{ dish_id: dishId, quantity, id: merchantId, item_price: amount }];
  const fb = { fb_currency: 'VND', fb_content: JSON.stringify(dishes) };
  sendFbStandardEvent({ eventName: FbStandardEventNames.addToCart, param: { fb_content_id: merchantId, ...fb } }, amount);
  sendEventForInHouseMerchant(merchantId, inhouseProductsAddToCart, {
    fb: { fb_content_id: dishId, ...fb, amount },
    amplitude: { dishes },
  });
}
