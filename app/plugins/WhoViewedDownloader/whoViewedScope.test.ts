/*
 * Checks which options cover room 7: a missing scope does, an unknown one doesn't, and `7abc` is
 * no number, so it matches nothing.
 */
import { expect, test } from 'vitest';
import { coversRoom } from './whoViewedScope';

test.each([
  [{}, true],
  [{ showOnPost: 'all', roomId: '8' }, true],
  [{ showOnPost: 'roomId', roomId: '7' }, true],
  [{ showOnPost: 'roomId', roomId: '7abc' }, false],
  [{ showOnPost: 'roomId' }, false],
  [{ showOnPost: 'allPosts' }, false],
])('%j covers room 7: %s', (options, covers) => {
  expect(coversRoom(options, 7)).toBe(covers);
});
