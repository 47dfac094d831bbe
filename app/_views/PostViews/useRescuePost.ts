import { keepAsNewPost, TEXT_IS_KEPT } from 'app/_components/Post/PostContext/keepAsNewPost';
import type { KeptPost } from 'app/_components/Post/PostContext/keptPost';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { decodeHTML } from 'lib/decodeHTML';

/** Returns a function that makes a new post of the edit of one that is gone. */
export function useRescuePost() {
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  return (edit: KeptPost) => {
    keepAsNewPost(edit);
    const title = edit.state.content?.title ?? decodeHTML(edit.saved?.content?.title ?? '');
    enqueueSnackbar(translate('edited_post_is_gone', { title }), TEXT_IS_KEPT);
  };
}
