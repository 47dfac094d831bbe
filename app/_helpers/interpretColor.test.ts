import { expect, test } from 'vitest';
import { interpretColor } from './interpretColor';

test.each([
  ['#FFFFFF', '#333333', '#ffffff'],
  ['rgb(0, 0, 0)', '#ffffff', '#000000'],
  ['#7D7D7D', '#ffffff', '#7d7d7d'],
  ['rgb(126, 126, 126)', '#333333', '#7e7e7e'],
])('text on %s is %s', (color, contrast, hexString) => {
  expect(interpretColor(color)).toMatchObject({ contrast, hexString });
});
