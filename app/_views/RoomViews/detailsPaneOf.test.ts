import { expect, test } from 'vitest';
import { type DetailsPane, type DetailsPaneFacts, detailsPaneOf } from './detailsPaneOf';

const room: DetailsPaneFacts = {
  roomId: 5,
  isValidPostId: false,
  loading: false,
  isValidMemberId: false,
  isValidPage: true,
};
const postIn = (id: number | null, deleted?: boolean) => ({
  isValidPostId: true,
  post: { room: id ? { id } : null, deleted },
});

test.each<[string, Partial<DetailsPaneFacts>, DetailsPane]>([
  ['a cached post of this room while it loads', { ...postIn(5), loading: true }, 'post'],
  ['a cached post of another room while it loads', { ...postIn(7), loading: true }, 'loadingPost'],
  ['a post of another room', postIn(7, false), 'movedPost'],
  ['a private post', postIn(null, false), 'movedPost'],
  ['a deleted post of another room', postIn(7, true), 'dashboard'],
  ['a deleted post without a room', postIn(null, true), 'post'],
  ['a post that was not found', { isValidPostId: true, post: null }, 'post'],
  ['a member', { isValidMemberId: true }, 'member'],
  ['an empty page parameter', { isValidPage: false }, 'empty'],
])('%s', (_, facts, pane) => {
  expect(detailsPaneOf({ ...room, ...facts })).toBe(pane);
});
