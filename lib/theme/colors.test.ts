import { describe, expect, test } from 'vitest';
import { getColorInfo } from './colors';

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
