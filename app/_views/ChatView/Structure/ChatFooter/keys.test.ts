/*
 * Checks which key presses count as typing: a missing key code does, while Enter, Backspace and
 * Ctrl+V do not.
 */
import { expect, test } from 'vitest';
import { isCharacterKeyPress } from './keys';

test.each([
  ['a letter', { which: 65 }, true],
  ['an arrow', { which: 37 }, true],
  ['a key without a code', {}, true],
  ['Enter', { which: 13 }, false],
  ['Backspace', { which: 8 }, false],
  ['Ctrl+V', { which: 86, ctrlKey: true }, false],
])('whether %s counts as typing', (_, event, expected) => {
  expect(isCharacterKeyPress(event)).toBe(expected);
});
