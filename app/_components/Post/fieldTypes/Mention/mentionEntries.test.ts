/*
 * Checks that a saved list survives the way into the picker and back, without its empty entry.
 */
import { expect, test } from 'vitest';
import { joinMentions, mentionEntries } from './mentionEntries';

test('writes saved members and groups back by id, and pasted text as it is', () => {
  const saved = [{ user_id: 5, alias: 'ada' }, {}, { group_id: 2 }, { name: 'night shift' }];
  expect(joinMentions(mentionEntries(saved))).toBe('users-5,groups-2,night shift');
});
