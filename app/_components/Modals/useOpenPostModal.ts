import { useCallback } from 'react';
import { useModal } from './ModalContext';
import { ModalType } from './ModalType';

/** Opens a post as a dialog. */
export function useOpenPostModal() {
  const { openModal } = useModal();
  const openPostModal = useCallback(
    async ({ postId, onClose }: { postId: number; onClose?: () => void }) =>
      openModal(ModalType.viewPost, { noPadding: true }, { postId, onClose }),
    [openModal],
  );
  return { openPostModal };
}
