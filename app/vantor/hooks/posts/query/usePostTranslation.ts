import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { PostTranslationInput } from 'app/vantor/gql/generated/operations';
import { GET_POST_LANGUAGE_TRANSLATION } from 'app/vantor/gql/src/posts/query/getPostLanguageTranslation';
import { useLazyQuery } from 'app/vantor/polyfill';
import { useCallback } from 'react';

/**
 * Turns a post and its comments into another language wherever they show, until they are loaded again.
 * Whoever edits one of them has to load the original first.
 */
export function usePostTranslation(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const [run, { loading, error }] = useLazyQuery(GET_POST_LANGUAGE_TRANSLATION, { fetchPolicy });
  const getTranslation = useCallback(
    async (input: PostTranslationInput) => {
      const answer = await run({ variables: { input } });
      return answer?.getPostLanguageTranslation;
    },
    [run],
  );
  return { loading, error, getTranslation };
}
