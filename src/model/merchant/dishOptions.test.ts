/*
 * Checks the choosing of options for a dish, from the first state through presses to the finished
 * options. Choices are started from option groups, changed by item and quantity, and turned back
 * into options to be read. The groups are built by small helpers in which a test overrides just
 * the fields it is about.
 */
import { expect, test } from 'vitest';
import type { DishOptionRecord } from '@/model/merchant/dish';
import { canAdd, chooseItem, finishChoosing, getMinimum, isChoiceComplete, type OptionChoice, startChoosing } from '@/model/merchant/dishOptions';

/**
 * Up to 2 of an item by default. `others` is spread last, so it can also remove that limit.
 */
const item = (id: string, quantity = 0, others = {}) => ({ id, name: id, price: 5000, maxQuantity: 2, quantity, ...others });
const group = (fields: Partial<DishOptionRecord>): DishOptionRecord => ({
  id: 'group',
  name: 'Group',
  items: [item('a'), item('b'), item('c')],
  ...fields,
});
const size = { required: true, minQuantity: 1, maxQuantity: 1 };

/** The chosen items as a text: "a b2". */
const read = (choices: readonly OptionChoice[]) =>
  finishChoosing(choices)
    .flatMap(({ items }) => items)
    .flatMap(({ id, quantity = 0 }) => (quantity > 0 ? `${id}${quantity > 1 ? quantity : ''}` : []))
    .join(' ');
/**
 * Each press works on the result of the one before. The number is the new quantity, not a step:
 * "a" with 1 and then 2 ends at 2.
 */
const press = (choices: readonly OptionChoice[], ...presses: [itemId: string, quantity: number][]) =>
  presses.reduce((now, [itemId, quantity]) => chooseItem(now, 'group', itemId, quantity), choices);

test('a group shares its room among its items', () => {
  // 2 of "a" and 1 of "b" use up the group's 3, so even the untouched "c" can not be added.
  const full = press(startChoosing([group({ maxQuantity: 3 })]), ['a', 1], ['a', 2], ['b', 1]);
  const mayAdd = (choices: readonly OptionChoice[]) =>
    choices.flatMap((choice) => choice.items.flatMap((one) => (canAdd(choice, one) ? one.id : []))).join(' ');
  expect([read(full), mayAdd(full)]).toEqual(['a2 b', '']);
  // Lowering "a" to 1 leaves a total of 2 of 3, and every item is below its own limit of 2 again.
  const lowered = press(full, ['a', 1]);
  expect([read(lowered), mayAdd(lowered)]).toEqual(['a b', 'a b c']);
});

test('where only one may be chosen, it takes the place of the one before', () => {
  expect(read(press(startChoosing([group(size)]), ['a', 1], ['c', 1]))).toBe('c');
  // Two items arrive already chosen where one is allowed; the first in the list is kept.
  expect(read(startChoosing([group({ ...size, items: [item('a'), item('b', 1), item('c', 1)] })]))).toBe('b');
});

// A stated minimum wins over `required`, even when it is 0; `required` alone means 1.
test.each([
  ['required without a number', { required: true }, 1],
  ['required, but from none on', { required: true, minQuantity: 0 }, 0],
  ['of at least two', { minQuantity: 2 }, 2],
  ['free', {}, 0],
])('a group that is %s needs %j: %i', (_, fields, minimum) => {
  expect(getMinimum(group(fields))).toBe(minimum);
});

// The sold-out row has no minimum to miss: the chosen item itself makes the choice incomplete.
test.each([
  ['nothing of a group that needs one', group(size), false],
  ['one of it', group({ ...size, items: [item('a', 1)] }), true],
  ['one of a group that needs two', group({ minQuantity: 2, maxQuantity: 3, items: [item('a', 1)] }), false],
  ['something that is sold out by now', group({ maxQuantity: 3, items: [item('a', 1, { isSoldOut: true })] }), false],
  ['nothing where nothing is needed', group({ maxQuantity: 3 }), true],
])('with %s chosen a dish can be ordered or not', (_, option, isComplete) => {
  expect(isChoiceComplete(startChoosing([option]))).toBe(isComplete);
});

test('what is sold out, has no limit of its own or no room in its group can not be added', () => {
  const [choice] = startChoosing([group({ maxQuantity: 1 })]);
  if (!choice) return expect.fail();
  // The group still has room for one, as the first case shows, so the three refusals come from the
  // item: sold out, no limit of its own, or already at 2 of 2.
  const cases = [item('a'), item('a', 0, { isSoldOut: true }), item('a', 0, { maxQuantity: undefined }), item('a', 2)];
  expect(cases.map((one) => canAdd(choice, one))).toEqual([true, false, false, false]);
  // The same item that was accepted above is refused once the group has no room.
  expect(canAdd({ ...choice, room: 0 }, item('a'))).toBe(false);
});
