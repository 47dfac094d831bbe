import { act } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { usePost } from '../query/usePost';
import {
  useCreatePostDraft,
  useCreatePrivatePostDraft,
  usePublishPost,
  usePublishPostFormField,
  usePublishPrivatePost,
  useUpdatePostDraft,
  useUpdatePrivatePostDraft,
} from '.';
import { cleanContent } from './cleanContent';

test.each([
  ['the own server', false],
  ['the managed back end', true],
])('every hook sends its content in the form that %s takes', async (_, useAppSync) => {
  const { control, renderHook } = await signInAs('jun', {
    settings: (url) => ({
      graphql_settings: { useAppSync, appSyncUri: `${url}/graphql/managed`, appSyncApiKey: 'key' },
    }),
  });
  const published = control.colleague('jun').publishPost({ room: 'Ideas' });
  const folderId = published.folderId ?? 0;
  const { result } = renderHook(() => ({
    ...useCreatePostDraft(),
    ...useUpdatePostDraft(),
    ...usePublishPost(),
    ...useCreatePrivatePostDraft(),
    ...useUpdatePrivatePostDraft(),
    ...usePublishPrivatePost(),
    ...usePublishPostFormField({ postId: published.id }),
    post: usePost({ postId: published.id }),
  }));
  await act(() => result.current.post.refetch());

  const hooks = result.current;
  const form = { text: { name: 'text', value: '<p>"Hi"</p>' } };
  const content = { title: 'Hi', form };
  await act(async () => {
    const draft = await hooks.createPostDraft({ folderId, content });
    const postId = draft.data?.createPostDraft.id ?? 0;
    await hooks.updatePostDraft({ postId, content });
    await hooks.publishPost({ postId, content });
    const letter = await hooks.createPrivatePostDraft({ recipientUserIds: [1], content });
    const letterId = letter.data?.createPrivatePostDraft.id ?? 0;
    await hooks.updatePrivatePostDraft({ postId: letterId, content });
    await hooks.publishPrivatePost({ postId: letterId, content });
    await hooks.publishPostFormField({ formFieldName: 'text', formFieldValue: '<p>"Hi"</p>' });
  });

  const sent = control.requests.filter(({ operation }) => /Draft$|^Publish/.test(operation));
  const requestWith = (value: object) => ({
    variables: { input: { content: useAppSync ? JSON.stringify(value) : value } },
  });
  expect(sent).toMatchObject([...Array(6).fill(requestWith(content)), requestWith({ form })]);
  expect(published.form).toEqual(form);
});

test('publishing drops deleted attachments, strips the others and keeps other values', () => {
  const clean = { id: 1, note: 'n', thumbnailUrl: null, required: false, inline: true };
  const files = [
    { ...clean, type: 'image/png', url: '/a.png' },
    { id: 2, type: 'image/png', deleted: true },
  ];
  const people = [{ id: 3, deleted: true }];
  expect(
    cleanContent({
      title: 'A',
      attachments: files,
      form: { files: { value: files }, people: { value: people }, none: { value: [] } },
    }),
  ).toEqual({
    title: 'A',
    attachments: [clean],
    form: {
      files: { name: 'files', value: [clean] },
      people: { name: 'people', value: people },
      none: { name: 'none', value: [] },
    },
  });
});
