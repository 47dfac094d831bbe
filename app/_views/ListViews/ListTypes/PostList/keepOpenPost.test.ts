import { expect, test } from 'vitest';
import { keepOpenPost } from './keepOpenPost';

const posts = (...ids: number[]) => ids.map((id) => ({ id }));

test.each([
  ['it is still there', [1, 2, 3], [1, 2, 3], 2, [1, 2, 3]],
  ['the list has lost it', [1, 3], [1, 2, 3], 2, [1, 2, 3]],
  ['the ones before it are gone, too', [3, 4], [1, 2, 3], 2, [2, 3, 4]],
  ['a new post has come first', [9, 1, 3], [1, 2, 3], 2, [9, 1, 2, 3]],
  ['it was never there', [1, 3], [1, 3], 2, [1, 3]],
  ['no post is open', [1, 3], [1, 2, 3], Number.NaN, [1, 3]],
])('the list beside an open post when %s', (_, list, before, openId, shown) => {
  expect(keepOpenPost(posts(...list), posts(...before), openId)).toEqual(posts(...shown));
});
