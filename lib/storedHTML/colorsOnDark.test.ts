import { expect, test } from 'vitest';
import { colorsOnDark } from './colorsOnDark';

const PAPER = '#222222';

test.each([
  ['a colour that reads stays', { color: '#ffcc00' }, '#ffcc00', PAPER],
  ['pasted black becomes light', { color: 'windowtext' }, '#999999', PAPER],
  ['marked words are dark', { backgroundColor: 'rgb(255, 255, 0)' }, '#333333', '#ffff00'],
  ['both are chosen', { color: '#000000', background: 'white' }, '#000000', '#ffffff'],
  ['an unknown colour stays', { color: 'rebeccapurple' }, 'rebeccapurple', PAPER],
])('%s', (_, chosen, color, paper) => {
  expect(colorsOnDark(chosen, PAPER)).toEqual({ color, paper });
});
