/*
 * Checks how a list of letters is laid out in rows for different grid shapes, with each expected
 * grid written as one string per row.
 */
import { expect, test } from 'vitest';
import { arrangeGrid } from './arrangeGrid';

/** Draws the rows as lines, with a dot for an empty cell. */
const draw = (items: string, shape: Parameters<typeof arrangeGrid>[1]) =>
  arrangeGrid([...items], shape).map((row) => row.map((item) => item ?? '.').join(''));

// In the second case nine items want three columns, which would take three rows, but only two are
// allowed. The columns then grow to five, since nine items over two rows round up to five.
test.each([
  ['row by row, downwards', 'abcdefg', { numberOfColumns: 4 }, ['abcd', 'efg.']],
  ['to the side, once its rows are full', 'abcdefghi', { numberOfColumns: 3, numberOfRows: 2 }, ['abcde', 'fghi.']],
  ['column by column', 'abcde', { numberOfColumns: 3, numberOfRows: 2, horizonFirst: false }, ['ace', 'bd.']],
  ['from the bottom, and from the right', 'abcde', { numberOfColumns: 3, tTB: false, lTR: false }, ['.ed', 'cba']],
  ['with one item in each row by default', 'ab', {}, ['a', 'b']],
  ['a part of a column counts for none', 'abc', { numberOfColumns: 2.8 }, ['ab', 'c.']],
  ['nothing', '', { numberOfColumns: 4, numberOfRows: 2 }, []],
])('a grid is filled %s', (_, items, shape, rows) => {
  expect(draw(items, shape)).toEqual(rows);
});
