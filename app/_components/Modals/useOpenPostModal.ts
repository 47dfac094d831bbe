import { useCallback } from 'react';
import { useModal } from './ModalContext';
import { ModalType } from './ModalType';

/** Opens a post as a dialog. */
export function useOpenPostModal() {
  const { openModal } = useModal();
  const openPostModal = useCallback(
    async ({ postId }: { postId: number }) =>
      openModal(ModalType.viewPost, { noPadding: true }, { postId }),
    [openModal],
  );
  return { openPostModal };
}
