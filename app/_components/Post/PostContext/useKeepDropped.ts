import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { decodeHTML } from 'lib/decodeHTML';
import { useCallback } from 'react';
import { keepAsNewPost, TEXT_IS_KEPT } from './keepAsNewPost';
import { keepPost } from './keptPost';
import { usePostContextState } from './PostContext';
import { hasDropped } from './receiveForm';
import type { PostEditorState } from './types';

/**
 * Returns a function for the answer to a save after which the post closes. If the form has changed too
 * late for a warning, it keeps what was sent for a new post.
 */
export function useKeepDropped() {
  const post = useLatest(usePostContextState());
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  return useCallback(
    (answer: KnownPost | undefined, sent: PostEditorState) => {
      const kept = keepPost({ ...post.current, state: sent }).read();
      if (!answer || !hasDropped(answer, kept)) return;
      keepAsNewPost(kept);
      const title = decodeHTML(answer.content?.title ?? '');
      enqueueSnackbar(translate('field_was_removed', { title }), TEXT_IS_KEPT);
    },
    [post, enqueueSnackbar, translate],
  );
}
