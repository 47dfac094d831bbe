import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { PostTranslationInput } from 'app/vantor/gql/generated/operations';
import { GET_POST_LANGUAGE_TRANSLATION } from 'app/vantor/gql/src/posts/query/getPostLanguageTranslation';
import { useLazyQuery } from 'app/vantor/polyfill';
import { useCallback } from 'react';

/**
 * Translates a post and its comments by overwriting them in the cache until the next refetch.
 * Callers that edit one of them must refetch the original first.
 */
export function usePostTranslation(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const [run, { loading, error }] = useLazyQuery(GET_POST_LANGUAGE_TRANSLATION, { fetchPolicy });
  const getTranslation = useCallback(
    async (input: PostTranslationInput) => {
      const result = await run({ variables: { input } });
      return result?.getPostLanguageTranslation;
    },
    [run],
  );
  return { loading, error, getTranslation };
}
