import { expect, test } from 'vitest';
import { getClaimState } from '@/model/loyalty/claim';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { getTierProgress, type LoyaltyProfile } from '@/model/loyalty/loyalty';
import { countStamps, getFilledShare, getRewardPicture } from '@/model/loyalty/stampCard';

const rewardStamp = ['first', 'second', 'third'].map((url) => ({ url }));

test.each([
  [
    { total: 5, count: 3, pendingRewardCount: 0 },
    { filled: 0.6, stamps: 3, picture: 'first' },
  ],
  [
    { total: 5, count: 12, pendingRewardCount: 1 },
    { filled: 1, stamps: 7, picture: 'second' },
  ],
  [
    { total: 5, count: 12, pendingRewardCount: 0 },
    { filled: 0.4, stamps: 2, picture: 'third' },
  ],
  [
    { total: 5, count: 10, pendingRewardCount: 2 },
    { filled: 1, stamps: 10, picture: 'first' },
  ],
  [
    { total: 5, count: 15, pendingRewardCount: 0 },
    { filled: 0, stamps: 0, picture: undefined },
  ],
  [
    { total: 0, count: 3, pendingRewardCount: 1 },
    { filled: 0, stamps: 0, picture: undefined },
  ],
])('a stamp card with %j looks like %j', (card, looks) => {
  const event = { ...card, assets: { rewardStamp } };
  expect({ filled: getFilledShare(event), stamps: countStamps(event), picture: getRewardPicture(event) }).toEqual(looks);
});

const gift = { redeemable: true, claimed: false, publishCount: 3, publishLimit: 10, redemptionPoint: '800' } as GiftHubReward;

test.each<[state: string, changes: Partial<GiftHubReward>, balance: number | undefined]>([
  ['claimable', {}, 800],
  ['claimable', { publishLimit: undefined }, 900],
  ['tooFewCoins', {}, 799],
  ['claimed', { claimed: true }, 0],
  ['soldOut', { claimed: true, publishCount: 10 }, 0],
  ['otherTier', { redeemable: false, claimed: true, publishCount: 10 }, 0],
  ['unknown', { redeemable: false }, undefined],
])('a gift is %s with %j and %s coins', (state, changes, balance) => {
  expect(getClaimState({ ...gift, ...changes }, balance)).toBe(state);
});

const nextTier = { minPoints: 2000, metadata: { name: {} } };

test.each<[profile: Partial<LoyaltyProfile> | null, progress: object]>([
  [
    { totalAcummulatedPoints: 500, tierMinPoint: 0, nextTier },
    { remaining: 1500, percent: 25 },
  ],
  [
    { totalAcummulatedPoints: 2000, tierMinPoint: 0, nextTier },
    { remaining: 0, percent: 100 },
  ],
  [
    { totalAcummulatedPoints: 400, tierMinPoint: 1000 },
    { remaining: 600, percent: 40 },
  ],
  [null, { remaining: 0, percent: 100 }],
])('with %j the way to a tier is %j', (profile, progress) => {
  expect(getTierProgress(profile as LoyaltyProfile | null)).toEqual(progress);
});
