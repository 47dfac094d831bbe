import { expect, it } from 'vitest';
import { copiedPermissions, noChoices } from './copiedPermissions';

const groups = [1, 2, 3].map((id) => ({ id, isSystemGroup: id === 1 }));
const rooms = [7, 8].map((id) => ({ id, roomUser: { isAdmin: id === 8 } }));
const everything = {
  groupIds: [2, 3],
  rooms: [
    { id: 7, isAdmin: false },
    { id: 8, isAdmin: true },
  ],
};

it.each([
  ['team', {}, { accountRole: 'team', ...everything }],
  ['super', { leavesOutRole: true }, { accountRole: 'app', ...everything }],
  [
    'team',
    { leavesOutRole: true, leftOutGroupIds: [2], leftOutRoomIds: [8], ownerFlags: { 7: true } },
    { accountRole: 'none', groupIds: [3], rooms: [{ id: 7, isAdmin: true }] },
  ],
] as const)('from level %s with %o', (adminLevel, choices, expected) => {
  const copied = copiedPermissions({ adminLevel, groups }, rooms, { ...noChoices, ...choices });
  expect(copied).toEqual(expected);
});
