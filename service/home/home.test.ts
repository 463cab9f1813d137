import { expect, test } from 'vitest';
import { coupon } from '../coupon/coupon';
import { merchant } from '../merchant/merchant';
import { serveTests } from '../serveTests';

const { ask } = serveTests();

test('home and the in-house store count the coupons that a customer holds, not the offers for all', async () => {
  const branch = merchant.state.merchants.find(({ type }) => type === 'KVM') ?? expect.fail('No branch');
  const read = async () => {
    const { components } = (await ask('minh', 'GET', '/views')).body;
    const row = components.find(({ globalId }: { globalId: string }) => globalId === 'coupons');
    const { promotion } = (await ask('minh', 'GET', `/views/home?merchantId=${branch.id}`)).body;
    return [row?.dataBody.docs[0].properties.total, promotion.coupon?.count];
  };
  expect(await read()).toEqual([1, 1]);
  coupon.state.holdings = [];
  expect(await read()).toEqual([undefined, undefined]);
});
