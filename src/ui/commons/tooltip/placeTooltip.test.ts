import { expect, test } from 'vitest';
import { placeTooltip } from './placeTooltip';

const bubble = { x: 0, y: 0, width: 200, height: 40 };

test.each([
  ['centred under its target', { x: 150, y: 100, width: 60, height: 20 }, undefined, false, { x: 80, y: 120, arrow: 94 }],
  ['on the leading edge, above', { x: 40, y: 100, width: 60, height: 20 }, 'leading', true, { x: 40, y: 60, arrow: 24 }],
  [
    'kept inside at the right, still pointing at what it covers',
    { x: 345, y: 100, width: 24, height: 24 },
    undefined,
    false,
    { x: 165, y: 124, arrow: 184 },
  ],
  ['kept inside at the left', { x: 0, y: 0, width: 24, height: 24 }, 'trailing', false, { x: 10, y: 24, arrow: 1 }],
] as const)('a tooltip stands %s', (_, target, alignment, isAbove, place) => {
  expect(placeTooltip({ target, bubble, alignment, isAbove, windowWidth: 375 })).toEqual(place);
});
