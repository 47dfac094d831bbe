import { expect, test } from 'vitest';
import { DEFAULT_INITIAL_STATE, type RoomTaskFilter, roomFilterString } from './roomTaskFilter';

test.each<[Partial<RoomTaskFilter>, string]>([
  [{}, 'assigned_to=4&done=not+started%7C%7Cin+progress&adv_custom_sort=due_date%3Aasc'],
  [
    {
      taskToggleType: 'all',
      status: 'all',
      priority: 'High',
      folder: 7,
      sort: '',
      searchValue: 'R&D 1+1',
    },
    'priority=High&folder_id_i=7&q=R%26D+1%2B1',
  ],
])('%j is sent as %s', (filter, expected) => {
  expect(roomFilterString({ ...DEFAULT_INITIAL_STATE, ...filter }, 4)).toBe(expected);
});
