import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDeleteDraft } from 'app/vantor/hooks/posts/mutations/useDeleteDraft';

/** Deletes a draft. If it has been published elsewhere, the post stays and the member is told. */
export function useDiscardDraft() {
  const discard = useDeleteDraft();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  return async (postId: number) => {
    if (!(await discard(postId))) enqueueSnackbar(translate('published_draft_not_discarded'));
  };
}
