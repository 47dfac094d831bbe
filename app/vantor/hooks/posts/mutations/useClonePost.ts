import { lookUp } from 'app/vantor/client/creationLink';
import { CLONE_POST } from 'app/vantor/gql/src/posts/mutation/clonePost';
import { GET_POST_LIST } from 'app/vantor/gql/src/posts/query/getPostList';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { PostListType, postListVariables } from '../query/postListRequest';
import { useFetchPost } from '../query/useFetchPost';
import { useReadPost } from '../query/useReadPost';

/** Copies a post into a new draft of the member. */
export function useClonePost({ postId }: { postId: number }) {
  const readPost = useReadPost();
  const fetchPost = useFetchPost();
  const [clonePost, state] = useAction(CLONE_POST, () => {
    const title = readPost(postId)?.content.title;
    return {
      variables: { postId },
      context: {
        ...lookUp({
          query: GET_POST_LIST,
          variables: postListVariables({ type: PostListType.drafts }),
          find: ({ getPostList }) =>
            getPostList.postList.filter(({ content }) => content.title === title),
          // The list has no texts.
          respond: ({ id }) => fetchPost(id),
        }),
        // The next press wants a new copy: by then, the last one may have been edited.
        form: {},
      },
    };
  });
  return { clonePost, ...state };
}
