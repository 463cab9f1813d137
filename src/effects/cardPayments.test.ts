import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { type CardGatewayTag, readCardResult } from '@/model/payment/cardResult';
import type { PaymentTypes } from '@/model/payment/method';
import { fake as alerts } from '@/platform/alert';
import { orderService } from '@/services/OrderService';
import { payPgFail, payPgSuccess, order as placing } from '@/store/checkout/actions';
import { orderPayment, requestPayment } from '@/store/payment/actions';
import { addOrder, findOrder, toTill } from '../../service/order';
import { startPayment } from '../../service/payment';
import { sketchOrder } from '../../service/seed/orders';
import type { Outcome } from '../../service/walletKinds';
import { decide, leave } from '../../service/wallets';

/** The service has made an order that is to be paid by card. */
async function place(method: PaymentTypes) {
  const app = await startApp({ as: 'minh' });
  const placed = addOrder(sketchOrder('minh', { merchantId: 'pho-hai-ba', dishes: '0x2', payment: { method } }));
  startPayment(placed, toTill(placed));
  return { app, placed: await orderService.getOrder('minh', placed.id) };
}

const methods = [
  ['CARD', 'PGWebView', 'EPAY'],
  ['ONEPAY_CC', 'OnePayWebView', 'ONEPAY'],
  ['ONEPAY_AP', 'ApplePayWebView', 'ONEPAY'],
  ['ZALOPAY_NAPAS', 'ZaloNapasWebView', 'ZALOPAY_NAPAS'],
] as const satisfies readonly (readonly [PaymentTypes, string, CardGatewayTag])[];

const endings = [
  ['paid', 'READY', placing.success],
  ['refused', 'DELETED', placing.failure],
  ['cancelled', 'DELETED', placing.failure],
  ['open', 'PROCESSING', placing.success],
] as const satisfies readonly (readonly [Outcome, string, object])[];

test.each(methods.flatMap((method) => endings.map((ending) => [...method, ...ending] as const)))(
  '%s on %s: what %s says when it is %s makes the order %s',
  async (method, page, gateway, outcome, status, end) => {
    const { app, placed } = await place(method);
    app.dispatch(requestPayment.request(placed));
    await app.settle();
    expect(app.moves.at(-1)?.payload).toMatchObject({ name: page });

    const { merchantToken, redirectUrl } = placed.paymentParams ?? {};
    const token = merchantToken ?? redirectUrl?.split('/').at(-1) ?? '';
    decide(token, outcome);
    const [word] = leave(token);
    const { isPaid } = readCardResult(gateway, `https://zorbin.example${word?.data}`);
    app.dispatch(isPaid ? payPgSuccess() : payPgFail({ result: null }));
    await app.next({ type: end.type });
    expect(findOrder(placed.id)?.status).toBe(status);
  },
);

test('no card is entered at a gateway that the app doesn’t know', async () => {
  const { app, placed } = await place('CARD');
  app.dispatch(requestPayment.request({ ...placed, paymentParams: { ...placed.paymentParams, domain: 'https://pg.evil.example' } }));
  await app.next(placing.failure);
  await app.settle();
  expect(findOrder(placed.id)?.status).toBe('DELETED');
  expect(JSON.stringify(app.moves)).not.toContain('PGWebView');
  expect(alerts.shown).toHaveLength(1);
});

test('who goes elsewhere while a card pays finds the checkout free, and the order as it is', async () => {
  const { app, placed } = await place('ONEPAY_CC');
  app.dispatch(requestPayment.request(placed));
  await app.settle();
  app.dispatch(orderPayment.leavePaymentView());
  await app.next(placing.failure);
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
});
