import type { RoomFolder, RoomProps } from 'app/vantor/hooks/rooms/query/Room';
import { expect, test } from 'vitest';
import { translateRoomInfoForState } from './translateRoomInfoForState';

const stateWith = (typeSpecificProps: RoomProps) =>
  translateRoomInfoForState({ room: { typeSpecificProps } });

test.each([
  ['allUpcomingEvents', 'upcomingEvents'],
  ['room-4-openTasks-mine', 'openTasksMine'],
  ['allOpenTickets', 'allOpen'],
  ['targeted', 'targeted'],
  ['all', 'room'],
  [undefined, 'room'],
])('the stored post list %s is edited as %s', (defaultValue, expected) => {
  expect(stateWith({ defaultValue }).defaultPostListOption).toBe(expected);
});

test.each([
  ['event', 'events'],
  ['Events', 'Events'],
  ['helpdesk', 'helpDesk'],
  ['HelpDesk', 'helpDesk'],
  ['policy', 'policy'],
  [undefined, undefined],
])('the stored dashboard %s is edited as %s', (selectedDashboard, expected) => {
  expect(stateWith({ selectedDashboard }).defaultDashboardOption).toBe(expected);
});

test('a copy is renamed, and each of its folders gets a local id of its own', () => {
  const folders = [1, 2].map((id) => ({ id, form: { id: 7, type: 'task' } }) as RoomFolder);
  const room = { name: 'Sales', folders };
  expect(translateRoomInfoForState({ room })).toMatchObject({
    name: 'Sales',
    folders: [{ id: 1, form: { id: 'form-7', type: 'task' } }, { id: 2 }],
  });

  const copy = translateRoomInfoForState({ room, isCopy: true });
  const ids = new Set(copy.folders.map(({ id }) => id));
  expect(copy.name).toBe('Sales [Clone]');
  expect([...ids]).toEqual([expect.any(String), expect.any(String)]);
});
