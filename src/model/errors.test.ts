import { expect, test } from 'vitest';
import { getFailureText } from './errors';

test.each([
  ['NOT_AVAILABLE', 'Too far away'],
  ['ADD_CARD_DISABLE', 'Too far away'],
  ['OUT_OF_ORDER', 'Bad Request'],
])('the reason for a refusal with the code %s is "%s"', (code, reason) => {
  expect(getFailureText({ status: 400, message: 'Bad Request', errors: [{ code, message: 'Too far away' }] })).toBe(reason);
});
