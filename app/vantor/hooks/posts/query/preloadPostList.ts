import type { ApolloClient } from '@apollo/client';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { GET_POST_LIST } from 'app/vantor/gql/src/posts/query/getPostList';
import { type PostListRequest, postListKey, postListVariables } from './postListRequest';

/** Requests started before `PostListRefetchContextProvider` mounted, by list key. */
const preloads = new Map<string, Promise<unknown>>();
onSessionChange(() => preloads.clear());

/**
 * Fetches a list's first page while the app shell is still loading. The list then reads it from
 * the cache or shares the request, provided its variables match exactly: an empty filter differs
 * from a missing one.
 */
export function preloadPostList(client: ApolloClient, request: PostListRequest) {
  const page = client.query({
    query: GET_POST_LIST,
    variables: postListVariables(request),
    fetchPolicy: 'network-only',
  });
  preloads.set(postListKey(request), page);
  // If this fails, the list sends its own request and reports any error from that.
  return page.catch(() => {});
}

export function takePreloads() {
  const taken = [...preloads];
  preloads.clear();
  return taken;
}
