import { expect, test } from 'vitest';
import { withFormerPosts } from './withFormerPosts';

const posts = (...ids: number[]) => ids.map((id) => ({ id }));

test.each([
  ['nothing is gone', [1, 2, 3], [1, 2], [1, 2, 3]],
  ['one in the middle is gone', [1, 3], [1, 2, 3], [1, 2, 3]],
  ['the first ones are gone', [3, 4], [1, 2, 3], [1, 2, 3, 4]],
  ['new ones have come first', [9, 1, 3], [1, 2, 3], [9, 1, 2, 3]],
  ['nothing is left', [], [1, 2], [1, 2]],
])('former posts keep their positions when %s', (_, list, former, all) => {
  expect(withFormerPosts(posts(...list), posts(...former))).toEqual(posts(...all));
});
