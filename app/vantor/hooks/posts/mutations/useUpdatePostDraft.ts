import type { UpdatePostInput } from 'app/vantor/gql/generated/operations';
import { UPDATE_POST_DRAFT } from 'app/vantor/gql/src/posts/mutation/updatePostDraft';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

/** In ms. Whoever saves a draft looks after that what has arrived. */
export const DRAFT_TIME_LIMIT = 15_000;

/** Saves what was changed in a draft. */
export function useUpdatePostDraft() {
  const { stringifyJSON } = useStringifyJSON();
  const [updatePostDraft, state] = useAction(
    UPDATE_POST_DRAFT,
    ({ content, ...input }: UpdatePostInput) => ({
      variables: { input: { ...input, content: stringifyJSON(content) } },
      context: input.scheduledTime
        ? { isRepeatable: true, expires: true }
        : { timeLimit: DRAFT_TIME_LIMIT },
    }),
  );
  return { updatePostDraft, ...state };
}
