/*
 * Checks the English words for a change of coins, one table row per reason. Rows are compared with
 * toMatchObject, so a field that a row leaves out is not checked.
 */
import { expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import type { PointTransaction } from './loyalty';
import { getTransactionWords } from './transactionWords';

const day = '2026-12-23T05:00:00Z';
const metadata = { merchantName: 'Phở Hai Bà', csId: '730400', name: 'Coffee' };

// "claim_reward" gets a csId but expects no number, because its story has no label for one.
// "complete_event" reads attributes.name, so the top-level name "Coffee" does not appear.
test.each<[PointTransaction['reason'], object]>([
  ['rollback_deducted_points', { when: 'Cancelled order refund • 23/12/2026', what: 'Phở Hai Bà', number: 'Order ID #730400' }],
  ['rollback_claimed_reward', { when: 'Failed to redeem gift • 23/12/2026', what: 'Coffee', number: 'ID #730400' }],
  ['claim_reward', { what: 'Coffee', number: '' }],
  ['expire_points', { when: '23/12/2026', what: 'Coins expired', number: '' }],
  ['complete_event', { when: 'Game center • 23/12/2026', what: '' }],
  ['exchange_tier', { when: '', what: '', number: '' }],
])('coins that moved because of "%s"', async (reason, words) => {
  await setLanguage('en');
  expect(getTransactionWords({ id: '1', type: 'add', reason, amount: 5, createdAt: day, metadata })).toMatchObject(words);
});

// "soon" is not a date, which leaves "Game center • " with nothing after it, and the separator has
// to go too.
test('without a date the reason stands alone', () => {
  expect(getTransactionWords({ id: '1', type: 'add', reason: 'complete_event', amount: 5, createdAt: 'soon' })).toMatchObject({
    when: 'Game center',
  });
});
