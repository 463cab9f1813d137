/*
 * Checks that flags stored by an older version, which lack a newer guide, are completed on
 * restoring, while the guides already seen stay seen.
 */
import { expect, test } from 'vitest';
import { setTooltipStatus } from './actions';
import { fromPersist, guideStatusReducer, toPersist } from './guideStatus';

test('a guide that came with a newer version counts as not yet seen', () => {
  const seen = guideStatusReducer(undefined, setTooltipStatus({ key: 'favoriteMerchant', status: true }));
  // Leaves out one flag to imitate the older record.
  const { subHomeSearch: _, ...older } = toPersist(seen).tooltipFlags;
  expect(fromPersist({ tooltipFlags: older as typeof seen.tooltipFlags })).toEqual({ ...seen, hintFlags: {} });
});
