import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { missingAddresses } from 'app/_components/Post/PostContext/comparator/comparePrivatePostRecipients';
import { keepPost } from 'app/_components/Post/PostContext/keptPost';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { hasOwnContent } from 'app/_components/Post/PostContext/presets';
import type { DraftNews } from 'app/_components/Post/PostContext/useDraftVersions';
import { showNews } from 'app/_components/Post/PostFormFields/showNews';
import { useDiscardDraft } from 'app/_components/Post/useDiscardDraft';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { leaveFreely, useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { setDrawerSuccessor } from 'app/navigation/DrawerContext/useRightDrawer';
import { isDraft } from 'app/vantor/hooks/posts/KnownPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { useContext, useEffect, useRef } from 'react';

/**
 * Asks whether to keep or discard the draft before the composer is left with unsaved text or
 * uploads, and whenever it closes with a draft. An unchanged clone closes without asking.
 */
export function useAddOnDraftCloseConfirmModal({ isClone }: { isClone: boolean }) {
  const context = usePostContextState();
  const post = useLatest(context);
  const { hasPendingFileUploads } = useInFlightAttachments();
  const inputs = useContext(PendingInputsContext);
  const drawer = useDrawerContext();
  const { openModal } = useModal();
  const readPost = useReadPost();
  const deleteDraft = useDiscardDraft();
  const discardDraft = useTranslate({ id: 'discard_draft' });
  const wasCancelled = useRef(false);

  function hasDraft() {
    const { state, preFilledPost } = post.current;
    if (!state.postId || !isDraft(readPost(state.postId))) return false;
    return !(isClone && state.postId === preFilledPost?.id);
  }

  const close = () => void leaveFreely(() => drawer?.toggleRightDrawer({ open: false })());

  /** The typed addresses that the saved draft lacks, since they belong to no member. */
  async function lostAddresses() {
    const { isPrivate, getSettledState } = post.current;
    const state = await getSettledState();
    const saved = isPrivate && state.postId ? readPost(state.postId) : null;
    return saved ? missingAddresses({ state, saved }) : [];
  }
  async function findLostAddresses() {
    const { state, saveDraftNow } = post.current;
    return state.recipientEmails?.length && (await saveDraftNow()) ? lostAddresses() : [];
  }

  async function save(seen: DraftNews | null, knownLosses: string[]) {
    const { saveDraftNow, refreshForm } = post.current;
    const [isSaved, isFormKnown] = await Promise.all([saveDraftNow(seen), refreshForm()]);
    if (!isSaved) return post.current.news?.contested.length ? 'open' : 'failed';
    if (!isFormKnown) return 'open';
    const lost = await lostAddresses();
    return lost.some((address) => !knownLosses.includes(address)) ? lost : 'kept';
  }

  async function discard(seen: DraftNews | null) {
    const { setPublishingPost, getSettledState, getDraftCheck } = post.current;
    // Stop the autosave, which would otherwise run once more on unmount.
    setPublishingPost(true);
    try {
      const { postId, outdated } = await getSettledState();
      if (postId) await deleteDraft(postId, getDraftCheck(seen));
      else if (outdated)
        await deleteDraft(outdated.id, ({ content }) => isEqual(content, outdated.content));
    } catch (error) {
      setPublishingPost(false);
      throw error;
    }
  }

  const answer = useRef<(hasLeft: boolean) => void>(undefined);
  const ask = useLatest(
    () =>
      new Promise<boolean>((resolve) => {
        const previous = answer.current;
        answer.current = resolve;
        // Another way out was taken while the question is open: the answer now counts for that one.
        if (previous) return previous(false);
        // What arrives behind the question is none of what the answer is about.
        const seen = post.current.getSeenNews();
        let isAsked = true;
        // The draft lacks what can't be understood, so keeping it would lose that.
        let isHeldUp = false;
        openModal(
          ModalType.manageDraft,
          wasCancelled.current ? { title: `${discardDraft} ?` } : {},
          {
            hasPendingFileUploads,
            isReplacing: Boolean(seen?.contested.length),
            findLostAddresses,
            async onKeepCallback(knownLosses) {
              isHeldUp = Boolean(inputs?.hasRefused());
              if (isHeldUp) return 'open';
              const outcome = await save(seen, knownLosses);
              // Who dismisses the question during the save goes on writing.
              if (outcome === 'kept' && isAsked) close();
              return outcome;
            },
            async onDiscardCallback() {
              await discard(seen);
              if (isAsked) close();
              else post.current.setPublishingPost(false);
            },
            onClosed(hasLeft) {
              isAsked = false;
              wasCancelled.current = !hasLeft;
              answer.current?.(hasLeft);
              answer.current = undefined;
              if (isHeldUp) inputs?.finish();
              else if (!hasLeft) showNews();
            },
          },
        );
      }),
  );
  // One function for all, so that the question is asked once.
  const { current: options } = useRef({ ask: () => ask.current() });
  // The autosave would run once more on unmount.
  const keep = { ...keepPost(context), stopSaving: () => context.setPublishingPost(true) };
  const { postId } = context.state;
  const isWritten = hasOwnContent(context.state);
  useEffect(() => {
    if (postId) setDrawerSuccessor({ type: 'draftPost', drawerProps: { postId } });
    else setDrawerSuccessor(isWritten ? { type: 'addPost' } : {});
  }, [postId, isWritten]);
  useUnsavedWork(() => post.current.hasUnsavedChanges(), { ...options, keep });
  useUnsavedWork(hasPendingFileUploads, options);
  useUnsavedWork(hasDraft, { ...options, before: 'closing' });
}
