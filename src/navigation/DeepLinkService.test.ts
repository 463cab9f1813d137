import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { DEFAULT_LOCATION, toQueryCoordinates } from '@/model/coordinates';
import { build } from '@/platform/build';
import { fake as links } from '@/platform/device/links';
import { joinGroupOrder } from '@/store/groupOrder/actions';
import { handleHomeLanding } from '@/store/home/actions';
import { receivedEWalletPaymentInfo, receivedMomoPaymentInfo } from '@/store/payment/actions';
import { createCart, toGroupCart } from '../../service/groupOrder/groupCarts';
import { DeepLinkService } from './DeepLinkService';
import { getInvitationLink } from './groupOrderLink';

const cart = 'merchantId=pho&hostUserId=lan&groupCartId=c1&isShared=true';

test.each<[link: string, opens?: string, params?: object]>([
  ['zorbin://merchants/pho/dishes/d1', 'Merchant', { screen: 'Merchant', params: { merchantId: 'pho', presentDishId: 'd1' } }],
  ['zorbin://Merchant?merchantId=pho&address=https://evil.example', 'Merchant', { screen: 'Merchant', params: { merchantId: 'pho' } }],
  ['zorbin://orders', 'OrderHistory'],
  ['zorbin://orders?orderId=12', 'OrderStatus', { screen: 'OrderStatus', params: { orderId: '12' } }],
  [
    'zorbin://search?display_title=Ph%E1%BB%9F&from=iconSection&tags=pho',
    'SuggestedMerchantList',
    { title: 'Phở', target: 'all', from: 'iconSection', extraQuery: { tags: 'pho' } },
  ],
  ['zorbin://web/https%3A%2F%2Fzorbin.example%2Fweb%2F1?a=b', 'WebView', { uri: 'https://zorbin.example/web/1?a=b' }],
  [
    'zorbin://subhome/ZRM?subHomeApiPath=users&subHomeApiMethod=POST&from=subServiceSection',
    'SubHomeStack',
    { subHomeApiPath: 'views?section=ZRM', subHomeApiMethod: 'GET', from: 'subServiceSection' },
  ],
  ['zorbin://subhome/KVM?from=inbox', 'KessaMarketScreen', { from: 'inbox' }],
  ['zorbin://inbox?zr_priority_link=zorbin://orders/7', 'OrderStatus'],
  ['zorbin://inbox?zr_priority_link=zorbin://momo/payment', 'Inbox'],
  ['zorbin://myaddressscreen', undefined],
  ['zorbin://mypage', 'MyPage', { screen: 'MyPage' }],
  ['zorbin://address', 'Address', { screen: 'Address' }],
  ['zorbin://loyalty', 'Login'],
  ['zorbin://GiftHub', 'Login'],
  ['zorbin://GiftDetail?eventId=gifthub&rewardId=1', 'Login'],
  // Links that would make the app load an address, call the service or take part in a payment.
  ['zorbin://OnePayWebView?redirectUrl=https://evil.example'],
  ['zorbin://SubHomeStack?subHomeApiPath=users/lan&subHomeApiMethod=POST'],
  ['zorbin://PaymentProcessing?deepLink=momo://pay'],
  ['zorbin://web/javascript:alert(1)'],
  ['zorbin://web/http://zorbin.example'],
  ['zorbin://orders?orderId=../../users/minh'],
  ['zorbin://merchants/..%2F..'],
  ['zorbin://dishes'],
  // Links without a parameter that their screen needs.
  ['zorbin://OrderStatus'],
  ['zorbin://Dish?dishId=d1'],
  ['https://zorbin.example/orders/1'],
])('%s opens %s', async (link, name, params) => {
  const { moves } = await startApp();
  DeepLinkService.openURL(link);
  expect(moves).toMatchObject(name ? [{ type: 'NAVIGATE', payload: { name, ...(params && { params }) } }] : []);
});

test('a group order is joined however its link was written down', async () => {
  for (const link of [
    `zorbin://grouporder?${cart}`,
    encodeURIComponent(`zorbin://grouporder?${cart}`),
    `zorbin://grouporder?${cart.replaceAll('&', '&amp;')}`,
  ]) {
    const app = await startApp();
    DeepLinkService.openURL(link);
    expect((await app.next(joinGroupOrder.request)).payload).toEqual({ merchantId: 'pho', hostId: 'lan', cartId: 'c1' });
  }
});

test.each(['', 'https://evil.example/'])(
  'an invitation without a short link leads to the browser app, though “%s” is stored with the cart',
  async (stored) => {
    const app = await startApp({ as: 'minh' });
    const shared = toGroupCart(createCart('pho-hai-ba', 'lan'));
    const { origin, searchParams } = new URL(getInvitationLink({ ...shared, link: stored }));
    expect(origin).toBe(build.apiUrl);
    DeepLinkService.openURL(searchParams.get('link') ?? '');
    expect((await app.next(joinGroupOrder.request)).payload).toEqual({ merchantId: 'pho-hai-ba', hostId: 'lan', cartId: shared.id });
  },
);

test('a wallet’s word is passed on as a question, never as a payment', async () => {
  const app = await startApp({ as: 'lan' });
  DeepLinkService.openURL('zorbin://appota/order-1');
  expect((await app.next(receivedEWalletPaymentInfo)).payload).toEqual({ orderId: 'order-1', paymentMethod: 'APPOTA' });
  DeepLinkService.openURL('zorbin://momo/payment?orderId=order-1&resultCode=9000');
  expect((await app.next(receivedMomoPaymentInfo)).payload).toEqual({ orderId: 'order-1', resultCode: '9000' });
});

test('links wait for home, and then are opened one by one, each of them', async () => {
  const app = await startApp({ as: 'lan' });
  const getOpened = () => app.moves.flatMap(({ type, payload }) => (type === 'NAVIGATE' ? [payload] : []));
  const place = 'coordinates={{coordinates}}';
  links.initialUrl = `zorbin://inbox?${place}&zr_priority_link=zorbin://collections/near-you?${place}`;
  await app.launch();
  links.open('zorbin://orders/1');
  await app.settle();
  expect(getOpened()).toEqual([]);

  app.dispatch(handleHomeLanding());
  await app.skip(1000);
  links.open('zorbin://inbox');
  expect(getOpened()).toMatchObject([
    { name: 'CollectionScreen', params: { extraQuery: { coordinates: toQueryCoordinates(DEFAULT_LOCATION) } } },
    { name: 'OrderStatus' },
    { name: 'Inbox' },
  ]);
});
