import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import type { ChangedContent } from 'app/_components/Post/PostContext/types';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';

export interface RoomChange {
  roomId: number;
  folderId: number;
  /** Forgets the saved draft and everything that was written. */
  shouldReset?: boolean;
  /** What the new post starts with after a reset. */
  content?: ChangedContent;
}

/** Opens the dialog that moves a stored post to another room. */
export function useChangeLockedRoom() {
  const { state, saved, mode, dispatch, setSaved, ...post } = usePostContextState();
  const { openModal } = useModal();
  const drawer = useDrawerContext();

  function onRoomChange({ roomId, folderId, shouldReset, content }: RoomChange) {
    if (shouldReset) {
      setSaved(null);
      const { form, removed, mainField } = state;
      const kept = content && { form, removed, mainField };
      dispatch({ type: PostStateAction.resetPostState, ...kept });
    }
    dispatch({ type: PostStateAction.setRoomAndFolderIds, roomId, folderId });
    if (content) dispatch({ type: PostStateAction.updateContent, contentUpdates: content });
  }

  const discard = () => void leaveFreely(() => drawer?.toggleRightDrawer({ open: false })());
  function bodyProps() {
    const seen = post.getSeenNews();
    return { state, saved, mode, onRoomChange, getDraftCheck: () => post.getDraftCheck(seen) };
  }
  return {
    changeLockedRoom: (): void =>
      openModal(ModalType.changeLockedRoom, { noPadding: true }, bodyProps()),
    /** For a private draft that was just deleted: the member must pick a room or discard it. */
    changePrivateLockedRoom: (): void =>
      openModal(
        ModalType.changeLockedRoom,
        { noPadding: true, hideCloseButton: true, permanent: true },
        { ...bodyProps(), onDiscardCallback: discard },
      ),
  };
}
