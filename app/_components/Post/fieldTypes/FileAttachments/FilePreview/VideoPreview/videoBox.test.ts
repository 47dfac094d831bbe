import { expect, test } from 'vitest';
import { videoBox } from './videoBox';

test.each([
  [{ width: 1080, height: 1920 }, false, { height: 1920, maxHeight: 400 }],
  [{ width: '90', height: '320' }, true, { height: 160, maxHeight: 220 }],
  [{ width: 1280, height: 720 }, true, { height: 220 }],
  [{ width: 640, height: 320 }, false, { aspectRatio: 2, maxHeight: 400 }],
  [{}, false, { maxHeight: 400 }],
])('sizes the box of %o (phone: %s)', (size, isMobile, style) => {
  expect(videoBox(size, isMobile)).toEqual(style);
});
