import { describe, expect, test } from 'vitest';
import { food, parcel, type Sale } from '@/app/sales';
import { startApp } from '@/app/startApp';
import { type CardGatewayTag, readCardResult } from '@/model/payment/cardResult';
import type { PaymentTypes } from '@/model/payment/method';
import { fake as alerts } from '@/platform/messages/alert';
import { selectPaymentCard } from '@/store/app/appScreen';
import { requestPayment } from '@/store/payment/actions';
import type { Outcome } from '../../../service/payment/walletKinds';
import { chooseOutcome, leaveWallet } from '../../../service/payment/wallets';

const cards = [
  ['CARD', 'PGWebView', 'EPAY'],
  ['ONEPAY_CC', 'OnePayWebView', 'ONEPAY'],
  ['ONEPAY_AP', 'ApplePayWebView', 'ONEPAY'],
] as const satisfies readonly (readonly [PaymentTypes, string, CardGatewayTag])[];

const endings = [
  ['paid', 'READY', 'done'],
  ['refused', 'DELETED', 'givenUp'],
  ['cancelled', 'DELETED', 'givenUp'],
  ['open', 'PROCESSING', 'done'],
] as const satisfies readonly (readonly [Outcome, string, string])[];

describe.each([
  { sale: food as Sale, pages: [...cards, ['ZALOPAY_NAPAS', 'ZaloNapasWebView', 'ZALOPAY_NAPAS'] as const] },
  { sale: parcel as Sale, pages: cards },
])('$sale.name', ({ sale, pages }) => {
  test.each(pages.flatMap((page) => endings.map((ending) => [...page, ...ending] as const)))(
    '%s on %s: what %s says when the payment is %s makes it %s',
    async (method, page, gateway, outcome, status, end) => {
      const app = await startApp({ as: 'minh' });
      const { placed, pay } = await sale.place(method);
      app.dispatch(pay);
      await app.settle();
      expect(app.moves.at(-1)?.payload).toMatchObject({ name: page, params: { isExpress: sale === parcel } });

      const { merchantToken, redirectUrl } = placed.paymentParams ?? {};
      const token = merchantToken ?? redirectUrl?.split('/').at(-1) ?? '';
      chooseOutcome(token, outcome);
      const [report] = leaveWallet(token);
      const { isPaid } = readCardResult(gateway, `https://zorbin.example${report?.data}`);
      app.dispatch(isPaid ? sale.actions.payPgSuccess() : sale.actions.payPgFail({ result: null }));
      await app.next(sale[end]);
      expect(sale.getStatus(placed.id)).toBe(status);
    },
  );

  test('who goes elsewhere while a card pays finds the checkout free, and what was ordered as it is', async () => {
    const app = await startApp({ as: 'minh' });
    const { placed, pay } = await sale.place('ONEPAY_CC');
    app.dispatch(pay);
    await app.settle();
    app.dispatch(sale.actions.leavePaymentView());
    await app.next(sale.givenUp);
    expect(sale.getStatus(placed.id)).toBe('PROCESSING');
  });

  test('a card that was saved with its payment pays the next time too', async () => {
    const app = await startApp({ as: 'minh' });
    const { placed, pay } = await sale.place('ONEPAY_CC', 'PAY_AND_CREATE_TOKEN');
    app.dispatch(pay);
    await app.settle();
    const token = placed.paymentParams?.redirectUrl?.split('/').at(-1) ?? '';
    chooseOutcome(token, 'paid');
    app.dispatch(sale.actions.payPgSuccess());
    await app.next(sale.done);
    await app.settle();
    expect(selectPaymentCard(app.getState())).toMatchObject({ gateway: 'ONEPAY', payType: 'IC' });
  });
});

test('no card is entered at a gateway that the app doesn’t know', async () => {
  const app = await startApp({ as: 'minh' });
  const { placed } = await food.place('CARD');
  app.dispatch(requestPayment.request({ ...placed, paymentParams: { ...placed.paymentParams, domain: 'https://pg.evil.example' } }));
  await app.next(food.givenUp);
  await app.settle();
  expect(food.getStatus(placed.id)).toBe('DELETED');
  expect(JSON.stringify(app.moves)).not.toContain('PGWebView');
  expect(alerts.shown).toHaveLength(1);
});
