import type { UpdatePrivatePostInput } from 'app/vantor/gql/generated/operations';
import { PUBLISH_PRIVATE_POST } from 'app/vantor/gql/src/posts/mutation/publishPrivatePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

/** Sends a private post. Unlike for room posts, the server drops the deleted attachments. */
export function usePublishPrivatePost() {
  const { stringifyJSON } = useStringifyJSON();
  const [publishPrivatePost, state] = useAction(
    PUBLISH_PRIVATE_POST,
    ({ content, ...input }: Omit<UpdatePrivatePostInput, 'eventPostId'>) => ({
      variables: { input: { ...input, content: stringifyJSON(content) } },
    }),
  );
  return { publishPrivatePost, ...state };
}
