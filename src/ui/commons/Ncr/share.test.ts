import { expect, test } from 'vitest';
import { calculateIntersectionPercentage } from './share';

const phone = { width: 375, height: 800 };

test.each([
  ['whole', { x: 16, y: 100, width: 100, height: 100 }, 1],
  ['half above the top', { x: 0, y: -50, width: 100, height: 100 }, 0.5],
  ['a corner', { x: 325, y: 750, width: 100, height: 100 }, 0.25],
  ['below the screen', { x: 0, y: 800, width: 100, height: 100 }, 0],
  ['of no size', { x: 10, y: 10, width: 0, height: 100 }, 0],
])('a view that is seen: %s', (_, box, share) => {
  expect(calculateIntersectionPercentage(box, phone)).toBe(share);
});
