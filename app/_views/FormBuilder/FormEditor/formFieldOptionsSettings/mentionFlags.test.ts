/*
 * Checks the normal form of the mention flags as JSON text, since toEqual would not notice a
 * changed key order.
 */
import { expect, test } from 'vitest';
import { normalized } from './mentionFlags';

test('flags are set or left out, and other settings keep their place and value', () => {
  const options = { groupMention: '1', hint: 'Two at most', roomOwnersOnly: 0, searchAllRooms: 1 };
  const expected = { groupMention: 1, hint: 'Two at most', searchAllRooms: true };
  expect(JSON.stringify(normalized(options))).toBe(JSON.stringify(expected));
});
