import { describe, expect, test } from 'vitest';
import { getColorInfo, isCSSColor } from './colors';

describe('getColorInfo', () => {
  test.each([
    ['#9E3C84', '#9e3c84', '#ffffff'],
    ['#FFFFFF', '#ffffff', '#333333'],
    ['#0a8', '#00aa88', '#ffffff'],
    ['rgb(158, 60, 132)', '#9e3c84', '#ffffff'],
    ['rgba(255,255,255,0.5)', '#ffffff', '#333333'],
    ['#7d7d7d', '#7d7d7d', '#ffffff'],
    ['#7e7e7e', '#7e7e7e', '#333333'],
  ])('%s is %s with text in %s', (color, hexString, contrast) => {
    expect(getColorInfo(color)).toMatchObject({ hexString, contrast });
  });

  test.each(['', '9E3C84', '#9E3C', '##9E3C84', 'rgb(1, 2, 256)', 'red'])(
    'rejects "%s"',
    (color) => {
      expect(() => getColorInfo(color)).toThrow(TypeError);
    },
  );
});

test.each([
  ['rgb(1 2 3 / 50%)', true],
  ['hsl(120deg 50% 50%)', true],
  ['red;}', false],
])('whether "%s" is a colour: %s', (text, expected) => {
  expect(isCSSColor(text)).toBe(expected);
});

test('a long text that only starts like a colour holds nobody up', { timeout: 5000 }, () => {
  expect(isCSSColor(`rgb(${'1'.repeat(200_000)}`)).toBe(false);
});
