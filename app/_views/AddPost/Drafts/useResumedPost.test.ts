import { renderHook } from '@testing-library/react';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import { keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { expect, test } from 'vitest';
import { useResumedPost } from './useResumedPost';

const draft = (title: string) => ({ id: 5, content: { title } });
const resume = (opened?: ReturnType<typeof draft>) =>
  renderHook(() => useResumedPost(opened)).result.current?.state;

test('text for a draft that went on elsewhere becomes another post', () => {
  const state = { postId: 5, folderId: 1, content: { title: 'Plum cake' } };
  const keep = () => keepAlso(keptPost(5).name, { state, saved: draft('Plum'), isPrivate: false });
  keep();
  expect([resume(draft('Plum')), resume(draft('Plum')), resume()]).toEqual([
    state,
    undefined,
    undefined,
  ]);
  // The last save had arrived.
  keep();
  expect(resume(draft('Plum cake'))).toEqual(state);
  keep();
  expect(resume(draft('Plum pie'))).toBeUndefined();
  expect(resume()).toMatchObject({ postId: null, folderId: 1, content: { title: 'Plum cake' } });
});
