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
    'the author, while a few others edit',
    false,
    { ...none, post: { user: { id: 1 } }, adminOnlyACL: false },
  ],
  ['one of these few', true, { ...none, adminOnlyACL: true }],
  [
    'one of these few, before the post is there',
    false,
    { ...none, post: null, adminOnlyACL: true },
  ],
  ['someone not known yet', false, { ...none, member: undefined, roomSettings: ['wiki'] }],
])('lets %s edit a post: %s', (_, expected, question) => {
  expect(isAllowedToEdit(question)).toBe(expected);
});
