import { keepAsNewPost, TEXT_IS_KEPT } from 'app/_components/Post/PostContext/keepAsNewPost';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { keptNames } from 'app/_helpers/unsavedWork/keptWork';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useIsPostGone } from 'app/vantor/hooks/posts/query/useFetchPost';
import { decodeHTML } from 'lib/decodeHTML';
import { useEffect, useEffectEvent } from 'react';
import { keepCommentAsNewPost, keptComment } from './Comments/editing/keptComment';

/**
 * A session may end while a member is writing, and the post be deleted before they are back. Nothing
 * leads to it any more, so the text goes on as a new post, and a toast says where it is.
 */
export default function RescuedEdits() {
  const isPostGone = useIsPostGone();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  function rescuePost(postId: number) {
    const kept = keptPost(postId).read();
    if (!kept) return;
    keptPost(postId).forget();
    keepAsNewPost(kept);
    const title = kept.state.content?.title ?? decodeHTML(kept.saved?.content?.title ?? '');
    enqueueSnackbar(translate('edited_post_is_gone', { title }), TEXT_IS_KEPT);
  }
  function rescueComment(postId: number) {
    const kept = keptComment(postId).read();
    if (!kept) return;
    keptComment(postId).forget();
    keepCommentAsNewPost(kept.state);
    enqueueSnackbar(translate('commented_post_is_gone'), TEXT_IS_KEPT);
  }
  const rescue = useEffectEvent(async (name: string) => {
    const [, isComment, id] = name.match(/^(comment under )?post (\d+)$/) ?? [];
    if (!id) return;
    const postId = Number(id);
    // Without an answer, the next start looks again.
    if (await isPostGone(postId)) (isComment ? rescueComment : rescuePost)(postId);
  });
  useEffect(() => {
    for (const name of keptNames()) void rescue(name);
  }, []);
  return null;
}
