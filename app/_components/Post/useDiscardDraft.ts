import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useDeleteDraft } from 'app/vantor/hooks/posts/mutations/useDeleteDraft';

const KEPT = {
  published: 'published_draft_not_discarded',
  changed: 'changed_draft_not_discarded',
} as const;

/**
 * Deletes a draft. If it has been published or changed elsewhere, it stays and the member is told.
 * `isKnown` comes from `getDraftCheck` of the composer that had it open.
 */
export function useDiscardDraft() {
  const discard = useDeleteDraft();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  return async (postId: number, isKnown: (draft: KnownPost) => boolean) => {
    const outcome = await discard(postId, isKnown);
    if (outcome !== 'deleted') enqueueSnackbar(translate(KEPT[outcome]));
  };
}
