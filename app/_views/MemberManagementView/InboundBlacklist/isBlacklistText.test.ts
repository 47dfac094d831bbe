import { expect, test } from 'vitest';
import { isBlacklistText } from './isBlacklistText';

test.each([
  ['', false],
  ['spam@shop.example', true],
  ['@shop.example', true],
  ['shop.example', false],
  ['@shop', false],
  ['@shop.', false],
  ['spam@shop.example, ads@shop.example', false],
])('"%s" can be blocked: %s', (text, isValid) => {
  expect(isBlacklistText(text)).toBe(isValid);
});
