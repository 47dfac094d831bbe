import { PUBLISH_POST } from 'app/vantor/gql/src/posts/mutation/publishPost';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback } from 'react';
import { useRefetchOpenItems } from '../PostListRefetchContext/useRefetchOpenItems';
import { useReadPost } from '../query/useReadPost';
import { postQueue } from './postQueue';
import { withFormEntry } from './withFormEntry';

interface FormFieldChange {
  formFieldName: string;
  formFieldValue: unknown;
  folderId?: number;
}

/** Updates a single form field of a published post. */
export function usePublishPostFormField({ postId }: { postId: number }) {
  const readPost = useReadPost();
  const { stringifyJSON } = useStringifyJSON();
  const refetchOpenItems = useRefetchOpenItems();
  const [send, { loading, error }] = useMutationWithOptimisticResponse(PUBLISH_POST);
  const publishPostFormField = useCallback(
    ({ formFieldName: name, formFieldValue: value, folderId }: FormFieldChange) => {
      const post = readPost(postId);
      if (!post) return Promise.reject(new Error(`Post ${postId} is not known yet`));
      const content = stringifyJSON({ form: { [name]: { name, value } } });
      const request = send({
        variables: { input: { postId, folderId, content } },
        optimisticResponse: { publishPost: withFormEntry(post, name, value) },
        context: postQueue(postId),
      });
      request.then(refetchOpenItems, () => {});
      return request;
    },
    [readPost, refetchOpenItems, stringifyJSON, send, postId],
  );
  return { publishPostFormField, loading, error };
}
