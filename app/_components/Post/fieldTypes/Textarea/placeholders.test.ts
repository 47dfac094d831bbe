/*
 * Checks that id 5 leaves 57 alone, and that a quoted ">" doesn't end the tag early.
 */
import { expect, test } from 'vitest';
import { removePlaceholderImages } from './placeholders';

test('removes every copy of one image, and no image whose id only starts the same', () => {
  const other = '<img src="INLINE_IMAGE:57">';
  const html = `a<img src="INLINE_IMAGE:5" alt="1 > 0">${other}<IMG src="INLINE_IMAGE:5">b`;
  expect(removePlaceholderImages(html, 5)).toBe(`a${other}b`);
});
