import { SET_VIEWER_INPUT } from 'app/vantor/gql/src/posts/mutation/setViewerInput';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback } from 'react';
import { useReadPost } from '../query/useReadPost';
import { withFormEntry } from './withFormEntry';

const FIELD = 'viewer_input';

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
  const setViewerInput = useCallback(
    (answer: unknown, isRecurringTemplateSaveType = false) => {
      const post = readPost(postId);
      const value = stringifyJSON(answer);
      return send({
        variables: { input: { postId, formFieldId, value, isRecurringTemplateSaveType } },
        optimisticResponse: post
          ? { setViewerInput: withFormEntry(post, FIELD, { [FIELD]: answer }) }
          : undefined,
      });
    },
    [readPost, stringifyJSON, send, postId, formFieldId],
  );
  return { setViewerInput, loading, error };
}
