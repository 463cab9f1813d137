import { expect, test } from 'vitest';
import { getGiftOffer } from './claim';
import type { GiftHubReward } from './giftHub';

const gift: GiftHubReward = {
  id: 'gift',
  eventId: 'gifthub',
  name: 'Coffee',
  type: 'PERSONAL',
  tierId: 1,
  tier: { name: 'Member' },
  redemptionPoint: '700',
  redeemable: true,
  claimed: false,
  popular: false,
  publishCount: 0,
  publishLimit: 10,
  asset: { imageUrl: '' },
};

test.each([
  ['claimable', {}, 700],
  ['claimable', {}, undefined],
  ['tooFewCoins', {}, 699],
  ['tooFewCoins', {}, 0],
  ['claimed', { claimed: true }, 700],
  ['otherTier', { redeemable: false }, 0],
  ['soldOut', { redeemable: false, publishCount: 10 }, 700],
  ['claimable', { publishCount: 99, publishLimit: undefined }, 700],
])('a card says "%s" of a gift with %o to a customer with %s coins', (offer, fields, balance) => {
  expect(getGiftOffer({ ...gift, ...fields }, balance)).toBe(offer);
});
