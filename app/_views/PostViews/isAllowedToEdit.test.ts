import { expect, it } from 'vitest';
import { isAllowedToEdit } from './isAllowedToEdit';

const reader = { id: 1, adminLevel: 'none', roomsIdsAdminOf: [7] };
const post = { user: { id: 2 }, room: { id: 3 } };
const none = { member: reader, post, roomSettings: [] };

it.each([
  ['a reader', false, none],
  ['the author', true, { ...none, post: { user: { id: 1 } } }],
  ['an administrator of the app', true, { ...none, member: { ...reader, adminLevel: 'app' } }],
  ['an administrator of a team', false, { ...none, member: { ...reader, adminLevel: 'team' } }],
  ['an owner of its room', true, { ...none, post: { ...post, room: { id: 7 } } }],
  ['anyone in a wiki room', true, { ...none, roomSettings: ['posting', 'wiki'] }],
  [
    'the author, when editing is admin-only',
    false,
    { ...none, post: { user: { id: 1 } }, adminOnlyACL: false },
  ],
  ['a permitted admin, when editing is admin-only', true, { ...none, adminOnlyACL: true }],
  [
    'a permitted admin, before the post has loaded',
    false,
    { ...none, post: null, adminOnlyACL: true },
  ],
  ['a member not loaded yet', false, { ...none, member: undefined, roomSettings: ['wiki'] }],
])('lets %s edit a post: %s', (_, expected, input) => {
  expect(isAllowedToEdit(input)).toBe(expected);
});
