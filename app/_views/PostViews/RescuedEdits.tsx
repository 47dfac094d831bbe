import { keepTextAsNewPost, TEXT_IS_KEPT } from 'app/_components/Post/PostContext/keepAsNewPost';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import { Lines, NotificationToast } from 'app/_components/ToastNotifications/NotificationToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { keptNames } from 'app/_helpers/unsavedWork/keptWork';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import { useFindDelivered } from 'app/vantor/hooks/chat/query/useFindDelivered';
import { isDraft } from 'app/vantor/hooks/posts/KnownPost';
import { useIsPostGone } from 'app/vantor/hooks/posts/query/useFetchPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { useIsRoomGone } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { T5, T6 } from 'lib/styling';
import { useEffect, useEffectEvent } from 'react';
import { generatePath } from 'react-router-dom';
import { chatOfKeptText, unsentTextIn } from '../ChatView/Structure/ChatFooter/UnsentText';
import { useRescueText } from '../ChatView/Structure/ChatHeader/useRescueText';
import { htmlToText } from '../ChatView/Structure/messageText';
import { contentOf } from './Comments/editing/commentState';
import { keptComment } from './Comments/editing/keptComment';
import { useRescuePost } from './useRescuePost';

/** Milliseconds. */
const REMINDER = 10_000;

/**
 * A session may end while a member is writing, and a toast says where their text is. If the post was
 * deleted before they are back, nothing leads to it any more, so the text goes on as a new post.
 */
export default function RescuedEdits() {
  const isPostGone = useIsPostGone();
  const readPost = useReadPost();
  const findDelivered = useFindDelivered();
  const isRoomGone = useIsRoomGone();
  const rescueText = useRescueText();
  const rescueEdit = useRescuePost();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  function rescuePost(postId: number) {
    const kept = keptPost(postId).read();
    if (!kept) return;
    keptPost(postId).forget();
    rescueEdit(kept);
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
  /** Says so if messages were never delivered, or their chat is gone. An open chat does so itself. */
  async function rescueChat(roomId: number) {
    const url = generatePath(routes.chatRoom, { roomId: String(roomId) });
    if (history.location.pathname === url) return;
    // Without an answer, the next start looks again.
    if (await isRoomGone(roomId)) return rescueText(roomId);
    const unsent = unsentTextIn(roomId);
    await unsent.recover(findDelivered);
    const [first] = unsent.messages;
    if (!first) return;
    const title = translate('chat_not_sent');
    enqueueSnackbar(title, {
      persist: true,
      content: (key) => (
        <NotificationToast id={String(key)} url={url}>
          <Lines>
            <T5>{title}</T5>
            <T6>{htmlToText(first.html)}</T6>
          </Lines>
        </NotificationToast>
      ),
    });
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
    const chats = new Set(names.map(chatOfKeptText).filter(Boolean));
    for (const roomId of chats) void rescueChat(roomId);
    const areDrafts = await Promise.all(names.map(rescue));
    if (areDrafts.includes(true)) remind('unfinished_draft');
  });
  useEffect(() => void rescueAll(), []);
  return null;
}
