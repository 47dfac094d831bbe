import { expect, test } from 'vitest';
import { resizedImageUrl } from './imageUrl';

const CDN = 'https://cdn.example/';

test.each([
  [`${CDN}a.b/photo.JPG`, {}, `${CDN}a.b/photo_76c76.JPG`],
  [`${CDN}photo.png`, { width: 1200, height: 260 }, `${CDN}photo_1200c260.png`],
  [`${CDN}photo.png`, { crop: false, size: 20 }, `${CDN}photo_40x40.png`],
  [`${CDN}photo.png?v=2`, {}, `${CDN}photo.png?v=2`],
  [`${CDN}film.mp4`, {}, `${CDN}film.mp4`],
  ['https://elsewhere.example/photo.png', {}, 'https://elsewhere.example/photo.png'],
  [null, {}, null],
])('%s in %o', (src, size, url) => {
  expect(resizedImageUrl(src, CDN, size)).toBe(url);
});

test('without an image service the URL is unchanged', () => {
  expect(resizedImageUrl(`${CDN}photo.png`, '')).toBe(`${CDN}photo.png`);
});
