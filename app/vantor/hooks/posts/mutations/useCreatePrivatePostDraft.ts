import type { CreatePrivatePostInput } from 'app/vantor/gql/generated/operations';
import { CREATE_PRIVATE_POST_DRAFT } from 'app/vantor/gql/src/posts/mutation/createPrivatePostDraft';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

/** Creates the draft of a private post. */
export function useCreatePrivatePostDraft() {
  const { stringifyJSON } = useStringifyJSON();
  const [createPrivatePostDraft, state] = useAction(
    CREATE_PRIVATE_POST_DRAFT,
    ({ content, ...input }: CreatePrivatePostInput) => ({
      variables: { input: { ...input, content: stringifyJSON(content) } },
    }),
  );
  return { createPrivatePostDraft, ...state };
}
