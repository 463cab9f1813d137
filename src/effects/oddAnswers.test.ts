import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { updateAddress } from '@/store/app/actions';
import { selectDefaultSearchSuggestions } from '@/store/app/appScreen';
import { getCoupons } from '@/store/coupon/actions';
import { selectCoupons } from '@/store/coupon/coupons';
import { searchAutoMerchant } from '@/store/merchant/actions';
import { getPaymentPromotions } from '@/store/payment/actions';
import { selectPaymentPromotions } from '@/store/payment/payment';

test('lists without entries, and entries that are no texts, leave the screens standing', async () => {
  const app = await startApp({ as: 'lan' });
  const odd = {
    '/coupons?': {},
    '/payment-promotions': {},
    '/auto-complete': { suggestion: [{ text: 'Phở' }, 5, 'Phở bò'] },
    '/suggestion-keywords': { default: [{ text: 'Phở' }, 'Phở gà'] },
  };
  const usualFetch = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const [, answer] = Object.entries(odd).find(([part]) => String(request[0]).includes(part)) ?? [];
    return answer ? Response.json(answer) : usualFetch(...request);
  };

  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  app.dispatch(getCoupons.request(null));
  app.dispatch(getPaymentPromotions.request());
  app.dispatch(searchAutoMerchant.request({ keyword: 'pho' }));
  await app.skip(1000);
  const state = app.getState();
  expect([selectCoupons(state), selectPaymentPromotions(state)]).toEqual([[], []]);
  expect(state.merchantScreen.searchAutoSuggestion).toEqual(['Phở bò']);
  expect(selectDefaultSearchSuggestions(state)).toEqual(['Phở gà']);
});
