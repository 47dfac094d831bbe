import { SET_VIEWER_INPUT } from 'app/vantor/gql/src/posts/mutation/setViewerInput';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback, useRef } from 'react';
import { useRefetchOpenItems } from '../PostListRefetchContext/useRefetchOpenItems';
import { useRefetchViewerInputStats } from '../query/usePostViewerInputStats';
import { useReadPost } from '../query/useReadPost';
import { postQueue } from './postQueue';
import { withAnswer } from './withAnswer';

interface Question {
  postId: number;
  /** The id of the viewer input field in the post's form. */
  formFieldId: number;
}

/** Submits the member's answer to a post's question. Optimistic, rolled back on failure. */
export function useSetViewerInput({ postId, formFieldId }: Question) {
  const readPost = useReadPost();
  const { stringifyJSON } = useStringifyJSON();
  const [send, { loading, error }] = useMutationWithOptimisticResponse(SET_VIEWER_INPUT);
  const refetchStats = useRefetchViewerInputStats();
  const refetchOpenItems = useRefetchOpenItems();
  const inFlight = useRef<{ answer: unknown }>(undefined);
  const setViewerInput = useCallback(
    (answer: unknown, isRecurringTemplateSaveType = false) => {
      // Ignore a second press on the answer that is being sent.
      if (inFlight.current && inFlight.current.answer === answer) return;
      const attempt = { answer };
      inFlight.current = attempt;
      const settle = () => {
        if (inFlight.current === attempt) inFlight.current = undefined;
      };
      const post = readPost(postId);
      const value = stringifyJSON(answer);
      const request = send({
        variables: { input: { postId, formFieldId, value, isRecurringTemplateSaveType } },
        context: postQueue(postId),
        optimisticResponse: post ? { setViewerInput: withAnswer(post, answer) } : undefined,
      });
      request.then(() => {
        settle();
        refetchStats();
        refetchOpenItems();
      }, settle);
      return request;
    },
    [readPost, refetchStats, refetchOpenItems, stringifyJSON, send, postId, formFieldId],
  );
  return { setViewerInput, loading, error };
}
