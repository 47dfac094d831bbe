import {
  keepAsNewPost,
  keepTextAsNewPost,
  TEXT_IS_KEPT,
} from 'app/_components/Post/PostContext/keepAsNewPost';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { keptNames } from 'app/_helpers/unsavedWork/keptWork';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { isDraft } from 'app/vantor/hooks/posts/KnownPost';
import { useIsPostGone } from 'app/vantor/hooks/posts/query/useFetchPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { decodeHTML } from 'lib/decodeHTML';
import { useEffect, useEffectEvent } from 'react';
import { contentOf } from './Comments/editing/commentState';
import { keptComment } from './Comments/editing/keptComment';

/** Milliseconds. */
const REMINDER = 10_000;

/**
 * A session may end while a member is writing, and a toast says where their text is. If the post was
 * deleted before they are back, nothing leads to it any more, so the text goes on as a new post.
 */
export default function RescuedEdits() {
  const isPostGone = useIsPostGone();
  const readPost = useReadPost();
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
    keepTextAsNewPost(contentOf(kept.state));
    enqueueSnackbar(translate('commented_post_is_gone'), TEXT_IS_KEPT);
  }
  /** Resolves to whether the text waits in a draft. */
  async function rescue(name: string) {
    const [, isComment, id] = name.match(/^(comment under )?post (\d+)$/) ?? [];
    if (!id) return false;
    const postId = Number(id);
    // Without an answer, the next start looks again.
    if (await isPostGone(postId)) (isComment ? rescueComment : rescuePost)(postId);
    return !isComment && isDraft(readPost(postId)) && Boolean(keptPost(postId).read());
  }
  const rescueAll = useEffectEvent(async () => {
    const names = keptNames();
    const remind = (id: PhraseId) =>
      enqueueSnackbar(translate(id), {
        ...TEXT_IS_KEPT,
        persist: false,
        autoHideDuration: REMINDER,
      });
    if (names.includes(keptPost().name)) remind('unfinished_post');
    const areDrafts = await Promise.all(names.map(rescue));
    if (areDrafts.includes(true)) remind('unfinished_draft');
  });
  useEffect(() => void rescueAll(), []);
  return null;
}
