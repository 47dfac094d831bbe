import { faSync } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { carriedContent } from 'app/_components/Post/PostContext/carriedContent';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import type { DraftNews } from 'app/_components/Post/PostContext/useDraftVersions';
import { useDiscardDraft } from 'app/_components/Post/useDiscardDraft';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { useChangeLockedRoom } from './Destination/useChangeLockedRoom';
import { PrivatePost } from './PrivatePost';
import { RegularPost } from './RegularPost';

/** Lets the confirmation close before the next dialog opens. */
const CHANGE_ROOM_DELAY = 200;

// Constant elements, so that a change of the tabs doesn't re-render their bodies.
const regularBody = <RegularPost />;
const privateBody = <PrivatePost />;

/**
 * The composer's two tabs. Switching the kind of a saved draft deletes it, and any switch ends
 * running uploads, so both ask first.
 */
export function useAddPostTabs({ defaultSelected }: { defaultSelected: number }) {
  const { saved, savingDraft, isPrivate, dispatch, ...post } = usePostContextState();
  const [selected, setSelected] = useState(defaultSelected);
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const discardDraft = useDiscardDraft();
  const { hasPendingFileUploads } = useInFlightAttachments();
  const lockedRoom = useLatest(useChangeLockedRoom());

  // A regular post gets its form from the folder picker.
  const privateFormId = Number(useAppSettings().private_message_form_id);
  useLayoutEffect(() => {
    dispatch({ type: PostStateAction.setFormId, formId: isPrivate ? privateFormId : null });
  }, [isPrivate, privateFormId, dispatch]);

  function select(toPrivate: boolean) {
    post.setIsPrivate(toPrivate);
    setSelected(toPrivate ? 1 : 0);
  }

  async function convert(postId: number, toPrivate: boolean, seen: DraftNews | null) {
    post.setPublishingPost(true);
    try {
      const state = await post.getSettledState();
      const isKnown = post.getDraftCheck(seen);
      // Once the server may have deleted the draft, only this page has the text.
      const contentUpdates = carriedContent({ state, saved });
      dispatch({ type: PostStateAction.updateContent, contentUpdates });
      dispatch({ type: PostStateAction.setPostId, postId: null });
      await discardDraft(postId, isKnown).catch((error) => {
        dispatch({ type: PostStateAction.setPostId, postId });
        throw error;
      });
      if (toPrivate) post.setSaved(null);
      else setTimeout(() => lockedRoom.current.changePrivateLockedRoom(), CHANGE_ROOM_DELAY);
      select(toPrivate);
    } finally {
      post.setPublishingPost(false);
    }
  }

  function tab(kind: 'regular' | 'private', labelId: PhraseId, component: ReactNode) {
    const toPrivate = kind === 'private';
    const otherDraft = saved && Boolean(saved.isPrivate) !== toPrivate ? saved : null;
    return {
      id: `${kind}-post`,
      label: (
        <span>
          <Translate id={labelId} />
          {otherDraft && <SyncIcon icon={faSync} />}
        </span>
      ),
      component,
      disabled: savingDraft,
      onClick() {
        const losesUploads = hasPendingFileUploads && toPrivate !== isPrivate;
        if (!otherDraft && !losesUploads) return select(toPrivate);
        const seen = post.getSeenNews();
        openModal(ModalType.confirmAction, undefined, {
          message: (
            <>
              {otherDraft && (
                <Translate
                  id="change_protected_post_type_message"
                  extraProps={{ post_type: translate(`post_kind_${kind}`) }}
                />
              )}{' '}
              {losesUploads && <Translate id="uploads_will_be_lost" />}
            </>
          ),
          confirmButtonText: <Translate id="confirm" />,
          cancelButtonText: <Translate id="cancel" />,
          confirmAction: () =>
            otherDraft ? convert(otherDraft.id, toPrivate, seen) : select(toPrivate),
        });
        return false;
      },
    };
  }

  const tabs = [tab('regular', 'post', regularBody), tab('private', 'private', privateBody)];
  return { tabs, selected };
}

const SyncIcon = styled(Glyph)`
  margin-left: 0.5rem;
`;
