import { expect, test } from 'vitest';
import { type PostListRequest, postListKey, postListVariables } from './postListRequest';

test.each<[PostListRequest, id: number | null, extraParams: string, key: string]>([
  [{ type: 'home' }, null, '', 'home'],
  [{ type: 'rooms', id: 7 }, 7, '', 'rooms-7'],
  [{ type: 'archived', id: '12abc' }, 12, '', 'archived-12abc'],
  [{ type: 'rooms', id: 'abc' }, null, '', 'rooms-abc'],
  [{ type: 'typeOverride', id: '7', extraParams: '?type=a b' }, 7, 'type=a+b', 'typeOverride-7'],
])('builds the variables and list key for %o', (request, id, extraParams, key) => {
  expect(postListVariables(request).input).toMatchObject({ id, filters: { extraParams } });
  expect(postListKey(request)).toBe(key);
});
