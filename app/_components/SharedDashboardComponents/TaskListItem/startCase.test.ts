/*
 * Pins how `startCase` splits words at case changes, digits and punctuation, and strips diacritics
 * from Latin letters only.
 */
import { expect, test } from 'vitest';
import { startCase } from './startCase';

test.each([
  ['very_high', 'Very High'],
  ['veryHigh-ASAP', 'Very High ASAP'],
  ['p1', 'P 1'],
  ["très élevé, can't wait", 'Tres Eleve Cant Wait'],
  ['высокий 高', 'Высокий 高'],
  ['', ''],
])('%j reads %j', (text, expected) => {
  expect(startCase(text)).toBe(expected);
});
