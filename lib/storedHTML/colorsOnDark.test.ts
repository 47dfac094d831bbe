/*
 * Checks the text colour and the surface behind it that colorsOnDark returns for colours chosen by
 * an author.
 */
import { expect, test } from 'vitest';
import { colorsOnDark } from './colorsOnDark';

const SURFACE = '#222222';

// Each row ends with the expected colour and surface. The surface differs from SURFACE only where
// a background was chosen, as yellow gives #ffff00.
test.each([
  ['a readable colour is unchanged', { color: '#ffcc00' }, '#ffcc00', SURFACE],
  ['pasted black becomes light', { color: 'windowtext' }, '#999999', SURFACE],
  ['a colour name is understood', { color: 'navy' }, '#9999cc', SURFACE],
  ['highlighted text is dark', { backgroundColor: 'rgb(255, 255, 0)' }, '#333333', '#ffff00'],
  ['both are chosen', { color: '#000000', background: 'white' }, '#000000', '#ffffff'],
  ['an unknown colour stays', { color: 'rebeccapurple' }, 'rebeccapurple', SURFACE],
])('%s', (_, chosen, color, surface) => {
  expect(colorsOnDark(chosen, SURFACE)).toEqual({ color, surface });
});
