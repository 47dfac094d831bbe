import type { CreatePostInput } from 'app/vantor/gql/generated/operations';
import { CREATE_POST_DRAFT } from 'app/vantor/gql/src/posts/mutation/createPostDraft';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

/** Creates a draft in a folder. */
export function useCreatePostDraft() {
  const { stringifyJSON } = useStringifyJSON();
  const [createPostDraft, state] = useAction(
    CREATE_POST_DRAFT,
    ({ content, ...input }: CreatePostInput) => ({
      variables: { input: { ...input, content: stringifyJSON(content) } },
    }),
  );
  return { createPostDraft, ...state };
}
