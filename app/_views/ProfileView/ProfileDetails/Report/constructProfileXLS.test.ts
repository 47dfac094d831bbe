import { expect, test } from 'vitest';
import { profileSheets } from './constructProfileXLS';

test('writes a row per record under the headings, and only headings for a missing list', () => {
  const event = { title: 'Fair', post_id: 7, loop_id: 1 };
  const sheets = profileSheets({
    sharedRooms: [
      { loop_id: 1, name: 'Ideas', loop_name: 'Old name' },
      { loop_id: 2, loop_name: 'Kitchen' },
    ],
    attendedEvents: [
      { ...event, start_datetime: new Date(2024, 0, 31, 12).getTime() / 1000 },
      event,
    ],
  });
  expect(sheets.map(({ data }) => data.slice(1).map(String))).toEqual([
    ['1,Ideas', '2,Kitchen'],
    ['Fair,01/31/2024,7,1,,', 'Fair,,7,1,,'],
    [],
  ]);
  expect(sheets[2]?.data).toEqual([['RoomID', 'Room Name']]);
});
