import { useToggleRightDrawer } from 'app/navigation/DrawerContext/useToggleRightDrawer';
import { useCallback } from 'react';
import { useModal } from './ModalContext';
import { ModalType } from './ModalType';

/** Opens a member's profile as a dialog. */
export function useOpenUserProfileModal() {
  const { openModal } = useModal();
  const toggleRightDrawer = useToggleRightDrawer();
  const openUserProfileModal = useCallback(
    async ({ userId }: { userId: number }) =>
      openModal(ModalType.userProfile, { noPadding: true }, { userId, toggleRightDrawer }),
    [openModal, toggleRightDrawer],
  );
  return { openUserProfileModal };
}
