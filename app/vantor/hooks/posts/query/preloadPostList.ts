import type { ApolloClient } from '@apollo/client';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { GET_POST_LIST } from 'app/vantor/gql/src/posts/query/getPostList';
import { type PostListRequest, postListKey, postListVariables } from './postListRequest';

/** What is on its way or has come before the register of lists was there, by list key. */
const preloads = new Map<string, Promise<unknown>>();
onSessionChange(() => preloads.clear());

/**
 * Asks for a list's first page while the frame around it is still loading. The list then finds the page in
 * the cache or shares the request, if it asks for the same in every word: an empty filter is not the same
 * as none.
 */
export function preloadPostList(client: ApolloClient, request: PostListRequest) {
  const page = client.query({
    query: GET_POST_LIST,
    variables: postListVariables(request),
    fetchPolicy: 'network-only',
  });
  preloads.set(postListKey(request), page);
  // After a failure the list asks again itself, and tells of the next one.
  return page.catch(() => {});
}

export function takePreloads() {
  const taken = [...preloads];
  preloads.clear();
  return taken;
}
