import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import type { PushData } from '@/model/app/push';
import { fake as permissions } from '@/platform/device/permissions';
import { fake as push } from '@/platform/device/push';
import { handleHomeLanding } from '@/store/home/actions';

const toRider = { sendbird: { channel: { channel_url: 'channel-1' } } };
const cart = 'zorbin://grouporder?merchantId=pho&hostUserId=minh&groupCartId=c1';

test.each<[data: PushData, received: object[], opened: object[]]>([
  [toRider, [{ type: '[CHAT] RECEIVE_PUSH', payload: 'channel-1' }], [{ name: 'ChatScreen', params: { channelId: 'channel-1' } }]],
  [{ sendbird: { channel: { channel_url: '../users' } } }, [], []],
  [{ uri: 'zorbin://orders/12' }, [{ type: '[ORDER] GET_ORDER', payload: { orderId: '12' } }], [{ name: 'OrderStatus' }]],
  [{ uri: 'zorbin://reply?merchantId=pho' }, [], [{ name: 'Review' }]],
  [
    { uri: 'zorbin://loyalty' },
    [{ type: '[LOYALTY] GET_LOYALTY_PROFILES' }, { type: '[LOYALTY] GET_LOYALTY_NOTIFICATION' }],
    [{ name: 'LoyaltyWallet' }],
  ],
  [{ uri: 'https://zorbin.example' }, [], []],
  [
    { push_source: 'FUGU', chat_transaction_id: '12', user_unique_key: ['u_3', 'driver_7', 'u_4'] },
    [{ type: '[CHAT] GET_UNREAD_COUNT', payload: { orderId: '12', userId: 'u_4', fleetId: 'driver_7' } }],
    [],
  ],
  [
    { uri: cart, extra: '{"type":"onUserJoinGroupCart","users":["Minh"]}' },
    [{ type: '[GROUPORDER] HANDLE_GROUP_ORDER_NOTIFICATION', payload: { eventType: 'onUserJoinGroupCart', users: ['Minh'], cartId: 'c1' } }],
    [],
  ],
  [{ uri: cart, extra: 'broken' }, [{ type: '[GROUPORDER] HANDLE_GROUP_ORDER_NOTIFICATION', payload: { eventType: '' } }], []],
])('the push %j brings news to an open app, and leads to its screen when it is opened', async (data, received, opened) => {
  const app = await startApp({ as: 'lan' });
  await app.launch();
  app.dispatch(handleHomeLanding());
  await app.settle();
  const before = { actions: app.actions.length, moves: app.moves.length };
  const getNews = () => [
    ...app.actions.slice(before.actions).filter(({ type }) => !type.startsWith('[APP]')),
    ...app.moves.slice(before.moves).map(({ payload }) => payload),
  ];
  push.receive(data);
  expect(getNews()).toMatchObject(received);
  await app.settle();

  Object.assign(before, { actions: app.actions.length, moves: app.moves.length });
  push.open(data);
  await app.settle();
  expect(getNews()).toMatchObject(opened);
});

test('pushes come in as soon as the customer allows them', async () => {
  const app = await startApp();
  permissions.statuses.notifications = 'denied';
  await app.launch();
  app.dispatch(handleHomeLanding());
  await app.settle();
  push.open({ uri: 'zorbin://orders/12' });
  await app.settle();
  expect(app.moves.at(-1)).toMatchObject({ payload: { name: 'OrderStatus' } });
});
