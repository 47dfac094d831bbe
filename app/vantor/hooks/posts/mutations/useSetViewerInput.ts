import { SET_VIEWER_INPUT } from 'app/vantor/gql/src/posts/mutation/setViewerInput';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback } from 'react';
import { useReadPost } from '../query/useReadPost';
import { withFormEntry } from './withFormEntry';

const FIELD = 'viewer_input';

interface Question {
  postId: number;
  /** The field of the post's form that asks its readers. */
  formFieldId: number;
}

/** Answers what a post asks each reader. It shows at once, and goes back if the server refuses. */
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
