import type { UpdatePrivatePostInput } from 'app/vantor/gql/generated/operations';
import { UPDATE_PRIVATE_POST_DRAFT } from 'app/vantor/gql/src/posts/mutation/updatePrivatePostDraft';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { DRAFT_TIME_LIMIT } from './useUpdatePostDraft';

/** Saves what was changed in the draft of a private post. */
export function useUpdatePrivatePostDraft() {
  const { stringifyJSON } = useStringifyJSON();
  const [updatePrivatePostDraft, state] = useAction(
    UPDATE_PRIVATE_POST_DRAFT,
    ({ content, ...input }: UpdatePrivatePostInput) => ({
      variables: { input: { ...input, content: stringifyJSON(content) } },
      context: { timeLimit: DRAFT_TIME_LIMIT },
    }),
  );
  return { updatePrivatePostDraft, ...state };
}
