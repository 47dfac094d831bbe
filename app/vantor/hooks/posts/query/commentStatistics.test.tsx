import { waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { GET_POST_VIEWS_COUNT } from 'app/vantor/gql/src/posts/query/getPostViewsCount';
import { expect, test } from 'vitest';
import { useCommentViewsCount } from './commentStatistics';

test("comments count their views from the post's readers, but never load thousands", async () => {
  const { client, control, renderHook } = await signInAs('jun');
  const ada = control.colleague('ada');
  const { id: postId } = ada.publishPost({ room: 'Ideas', title: 'Read', text: '<p>Well?</p>' });
  await client.query({ query: GET_POST, variables: { postId } });
  const comment = { commentId: 1, postId, createdTimestamp: 0 };
  const { result } = renderHook(() => useCommentViewsCount(comment));
  await waitFor(() => expect(result.current.data).toBe(1));
  expect(control.calls('GetPostViews')).toHaveLength(1);

  const popular = { ...comment, postId: postId + 1 };
  client.writeQuery({
    query: GET_POST_VIEWS_COUNT,
    variables: { postId: popular.postId },
    data: { getPostViews: { __typename: 'Views', total: 5000 } },
  });
  const unknown = renderHook(() => useCommentViewsCount(popular));
  expect(unknown.result.current.data).toBe('');
  expect(control.calls('GetPostViews')).toHaveLength(1);
});
