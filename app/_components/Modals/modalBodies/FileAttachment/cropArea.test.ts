import { expect, it } from 'vitest';
import { displayWidthOf, initialCrop, isTooSmall } from './cropArea';

const square = { width: 256, height: 256 };
const lenient = { ...square, allowSmallerSizes: true };

it.each([
  ['a large image', [500, 500], square, [256, 256], false],
  ['a narrow image', [200, 400], square, [200, 400], true],
  ['a wide, low image', [256, 100], square, [256, 100], true],
  ['a low image that may be smaller', [256, 100], lenient, [100, 100], true],
  ['a banner of any width', [544, 300], { height: 100 }, [544, 100], false],
  ['a low banner', [544, 60], { height: 100, allowSmallerSizes: true }, [544, 60], true],
] as const)('starts inside %s', (_, [width, height], target, size, warns) => {
  const crop = initialCrop({ width, height }, target);
  expect([crop.width, crop.height]).toEqual(size);
  expect(isTooSmall(crop, target)).toBe(warns);
});

it.each([
  ['a landscape photo wide enough to be as high as requested', [1600, 1200], 342],
  ['a portrait photo at the requested width', [1200, 1600], 256],
  ['a low image no wider than it is', [300, 100], 300],
] as const)('shows %s', (_, [width, height], expected) => {
  expect(displayWidthOf({ width, height }, square)).toBe(expected);
});

it('does not warn about a fraction of a pixel', () => {
  expect(isTooSmall({ width: 255.8, height: 256 }, square)).toBe(false);
});
