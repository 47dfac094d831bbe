import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { useEffect, useRef } from 'react';

const KEY = 'post-draft';

/**
 * While the composer is mounted, closing the drawer asks whether to keep or discard the draft.
 * That includes uploads, and text that is no draft yet. An unchanged clone closes without asking.
 */
export function useAddOnDraftCloseConfirmModal({ isClone }: { isClone: boolean }) {
  const post = useLatest(usePostContextState());
  const { hasPendingFileUploads } = useInFlightAttachments();
  const drawer = useDrawerContext();
  const { openModal } = useModal();
  const readPost = useReadPost();
  const discardDraft = useTranslate({ id: 'discard_draft' });
  const wasCancelled = useRef(false);

  function shouldAsk() {
    if (hasPendingFileUploads) return true;
    const { state, preFilledPost, hasUnsavedChanges } = post.current;
    if (!state.postId) return hasUnsavedChanges();
    const cached = readPost(state.postId);
    if (!cached?.draft || cached.deleted || cached.scheduledDraft) return false;
    return !(isClone && state.postId === preFilledPost?.id) || hasUnsavedChanges();
  }

  function close() {
    drawer?.removeOnCloseCallback(KEY);
    drawer?.toggleRightDrawer({ open: false })();
  }

  async function onKeepCallback() {
    const { state, isPrivate, dispatch, saveDraftNow } = post.current;
    // A private draft needs a list of recipients, but it may be empty.
    if (isPrivate && !state.postId && !state.recipientUserIds) {
      dispatch({ type: PostStateAction.setRecipientUserIds, recipientUserIds: [] });
    }
    const isSaved = await saveDraftNow();
    if (isSaved) close();
    return isSaved;
  }

  async function onDiscardCallback() {
    const { setPublishingPost, getSettledState } = post.current;
    // Stop the autosave, which would otherwise run once more on unmount.
    setPublishingPost(true);
    close();
    return (await getSettledState()).postId;
  }

  const check = useLatest((): boolean => {
    if (!shouldAsk()) return true;
    openModal(ModalType.manageDraft, wasCancelled.current ? { title: `${discardDraft} ?` } : {}, {
      hasPendingFileUploads,
      onKeepCallback,
      onDiscardCallback,
      onCancelCallback() {
        wasCancelled.current = true;
      },
    });
    return false;
  });

  const add = drawer?.addOnCloseCallback;
  const remove = drawer?.removeOnCloseCallback;
  useEffect(() => {
    function onClose() {
      const shouldClose = check.current();
      // The drawer forgets its callbacks with each attempt.
      if (!shouldClose) add?.(KEY, onClose, false);
      return { shouldClose };
    }
    add?.(KEY, onClose, false);
    return () => remove?.(KEY);
  }, [add, remove, check]);
}
