import { expect, test } from 'vitest';
import { countFilters, describeFilters, getClearedSelections, getFirstSelections, isSameSelection, toggle } from './selection';

const option = (value: string, selected = false) => ({ label: value, value, selected });
const price = { label: 'Price', value: 'price', multiple: true, data: [option('low', true), option('high')] };
const kind = { label: 'Kind', value: 'kind', data: [option('food'), option('drink')] };

test('several values can be ticked where that is allowed, else one replaces the other', () => {
  const both = toggle(toggle({}, price, 'high'), price, 'low');
  expect(both).toEqual({ price: ['high', 'low'] });
  expect(toggle(both, price, 'high')).toEqual({ price: ['low'] });
  const drink = toggle(toggle({}, kind, 'food'), kind, 'drink');
  expect(drink).toEqual({ kind: ['drink'] });
  expect(toggle(drink, kind, 'drink')).toEqual({ kind: [] });
});

test('a single list shows its defaults until something is chosen, and returns to them', () => {
  expect(getFirstSelections([price], {})).toEqual({ price: ['low'] });
  expect(getFirstSelections([price], { price: [] })).toEqual({ price: [] });
  expect(getClearedSelections([price])).toEqual({ price: ['low'] });
  expect(getClearedSelections([price, kind])).toEqual({ price: null, kind: null });
});

test('the same value in another group is a change, another order is none', () => {
  expect(isSameSelection({ price: ['1'], kind: null }, { price: null, kind: ['1'] })).toBe(false);
  expect(isSameSelection({ price: ['low', 'high'] }, { price: ['high', 'low'], kind: [] })).toBe(true);
});

test('what is off or empty is neither counted nor told', () => {
  const filters = { isOpen: true, hasPromotion: false, price: ['low', 'high'], kind: null, type: ['ZRM'], none: [] };
  expect(countFilters(filters)).toBe(4);
  expect(countFilters(filters, ['price', 'kind'])).toBe(2);
  expect(describeFilters(filters)).toBe('isOpen,low,merchantType');
});
