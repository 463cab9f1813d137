import { expect, test } from 'vitest';
import { openSession } from './account/account';
import { addOrder, setPaid } from './order/order';
import { takeStep } from './order/orderSteps';
import { writeReceipt } from './seed/inboxMessages';
import { kinds, sketchOrder } from './seed/orders';
import { serveTests } from './serveTests';

const { inject } = serveTests();

test.each([
  ['vi', 'Rau muống'],
  ['en', 'Morning glory'],
] as const)('after groceries, the question for a rating and the receipt name them in the app’s language: %s', async (language, name) => {
  const order = addOrder(sketchOrder('minh', kinds['in-house store']));
  setPaid(order.id);
  while (order.status !== 'DELIVERED') takeStep(order);
  const headers = { 'x-access-token': openSession('minh').token, 'accept-language': language };
  const { messages } = (await inject({ url: '/v3/users/minh/state', headers })).json();
  expect(messages.docs.at(-1).data.merchant.dishes[0].name).toBe(name);
  expect(writeReceipt(order).cardDescription[`$${language}`]).toContain(`- 2 × ${name}\n`);
});
