import { renderHook } from '@testing-library/react';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import { keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { expect, test } from 'vitest';
import { useResumedPost } from './useResumedPost';

const draft = (title: string, text = '') => ({
  id: 5,
  content: { title, form: { text: { value: text } } },
});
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
  const tart = { content: { title: 'Plum tart' } };
  // Anybody at the device can write there.
  const damaged = { ...state, unanswered: [null, tart] };
  keepAlso(keptPost(5).name, { state: damaged, saved: draft('Plum'), isPrivate: false });
  expect(resume(draft('Plum tart'))).toEqual({ ...state, unanswered: [tart] });
  keep();
  expect(resume(draft('Plum pie'))).toBeUndefined();
  expect(resume()).toMatchObject({ postId: null, folderId: 1, content: { title: 'Plum cake' } });
});

test('text that another device has added to is no other post', () => {
  const state = {
    postId: 5,
    form: { fields: [{ name: 'text', type: 'textarea' }] },
    content: { form: { text: { value: '<p>Still warm</p>' } } },
  };
  keepAlso(keptPost(5).name, { state, saved: draft('Plum', '<p>Still</p>'), isPrivate: false });
  expect(resume(draft('Plum', '<p>Still warm, or cold</p>'))?.content).toEqual({ form: {} });
  expect(resume()).toBeUndefined();
});
