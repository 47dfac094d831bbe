import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { decodeHTML } from 'lib/decodeHTML';
import { useEffect, useEffectEvent } from 'react';
import { keepAsNewPost } from './keepAsNewPost';
import { keptPost, keptPostIds } from './keptPost';

/**
 * A session may end during an edit, and the post be deleted before the member is back. Nothing leads
 * to it any more, so the text goes on as a new post, and a toast says where it is.
 */
export default function RescuedEdits() {
  const fetchPost = useFetchPost();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const rescue = useEffectEvent(async (postId: number) => {
    // After any other failure, the next start looks again.
    const isGone = await fetchPost(postId).then((post) => post?.deleted, isRecordRefused);
    const kept = keptPost(postId).read();
    if (!isGone || !kept) return;
    keptPost(postId).forget();
    keepAsNewPost(kept);
    const title = kept.state.content?.title ?? decodeHTML(kept.saved?.content?.title ?? '');
    enqueueSnackbar(translate('edited_post_is_gone', { title }), { persist: true });
  });
  useEffect(() => {
    for (const postId of keptPostIds()) void rescue(postId);
  }, []);
  return null;
}
