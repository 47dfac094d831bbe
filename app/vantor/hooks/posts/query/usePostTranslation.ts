import { useApolloClient } from '@apollo/client/react';
import type { PostTranslationInput } from 'app/vantor/gql/generated/operations';
import { GET_POST_LANGUAGE_TRANSLATION } from 'app/vantor/gql/src/posts/query/getPostLanguageTranslation';
import { announceTranslation } from './postComments/commentTranslations';

/**
 * Translates a post and its comments by overwriting them until the next refetch. Callers that edit
 * one of them must get the original first.
 */
export function usePostTranslation() {
  const client = useApolloClient();
  /** Always asks the server. Once `signal` is aborted, the response is dropped. */
  async function getTranslation(input: PostTranslationInput, signal: AbortSignal) {
    const request = { query: GET_POST_LANGUAGE_TRANSLATION, variables: { input } };
    const { data } = await client.query({ ...request, fetchPolicy: 'no-cache' });
    if (signal.aborted || !data) return;
    client.writeQuery({ ...request, data });
    // Read it back from the cache, which parses the attachments' JSON fields.
    const comments = client.readQuery(request)?.getPostLanguageTranslation.comments;
    announceTranslation(input.postId, comments ?? []);
  }
  return { getTranslation };
}
