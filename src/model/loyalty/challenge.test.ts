import { expect, test } from 'vitest';
import { isOffered } from './challenge';
import type { LoyaltyChallenge } from './loyalty';

const done: LoyaltyChallenge = {
  id: 'lunch',
  name: 'Three lunches',
  isFeatured: false,
  isAccepted: true,
  isRepeatable: false,
  currentPoint: 0,
  targetPoint: 3,
  challengeProfileStatus: 'completed',
  metadata: { fromSystem: 'promotion' },
};

test.each<[string, boolean, Partial<LoyaltyChallenge>]>([
  ['that is over for the customer', false, {}],
  ['of a campaign', true, { metadata: { fromSystem: 'campaign' } }],
  ['with progress', true, { currentPoint: 1 }],
  ['that can be done again', true, { isRepeatable: true }],
])('a challenge %s is offered: %s', (_, expected, fields) => {
  expect(isOffered({ ...done, ...fields })).toBe(expected);
});
