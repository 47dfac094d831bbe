/*
 * Covers the geometry behind the cropper without a browser: the first area, the display width, the
 * tolerance, and finally all of them chained as the cropper does it, from the shown width to the
 * size that is cut out.
 */
import { expect, it } from 'vitest';
import { displayWidthOf, initialCrop, isTooSmall, onScreen, scaleOf } from './cropArea';

const square = { width: 256, height: 256 };
const lenient = { ...square, allowSmallerSizes: true };

// Each row has the image, the target, the expected area and whether it counts as too small. In the
// fourth, the square aspect limits the area to min(256, 100 × 1) = 100 on both sides.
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

// For 1600 by 1200, a height of 256 needs 256 × 1600 / 1200 = 341.3, rounded up to 342.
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

const banner = { height: 100, allowSmallerSizes: true };

it.each([
  ['a wide banner in a dialog that is not', [3000, 300], 544, banner, [1000, 100], false],
  ['a banner on a phone', [1600, 400], 336, banner, [400, 100], false],
  [
    'an icon on a phone',
    [2000, 1000],
    336,
    { ...square, height: 512, width: 512 },
    [512, 512],
    false,
  ],
  ['a banner that is too low', [600, 50], 336, banner, [600, 50], true],
] as const)(
  'cuts the requested size out of %s',
  (_, [width, height], shown, target, size, warns) => {
    // The first row wants to be 1000 wide but gets 544, so the scale is about 1.84 and the 100
    // pixel height measures 54.4 on screen.
    const scale = scaleOf(shown, { width, height }, target);
    const wanted = onScreen(target, scale);
    const crop = initialCrop({ width: shown, height: (shown * height) / width }, wanted);
    expect([crop.width * scale, crop.height * scale].map(Math.round)).toEqual(size);
    expect(isTooSmall(crop, wanted)).toBe(warns);
  },
);
