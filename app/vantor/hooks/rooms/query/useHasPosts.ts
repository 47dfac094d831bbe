import { GET_POST_LIST } from 'app/vantor/gql/src/posts/query/getPostList';
import { PostListType, postListVariables } from 'app/vantor/hooks/posts/query/postListRequest';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';

/** Returns a function that asks the server whether there are posts in a folder, archived ones included. */
export function useHasPosts() {
  const fetchList = useFetchLatest(GET_POST_LIST);
  return async ({ roomId, folderId }: { roomId: number; folderId: number }) => {
    const lists = [PostListType.rooms, PostListType.archived].map((type) =>
      fetchList(postListVariables({ type, id: roomId, folderValue: String(folderId) })),
    );
    return (await Promise.all(lists)).some((data) => data?.getPostList.postList.length !== 0);
  };
}
