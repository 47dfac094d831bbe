import { useDrawerContext } from 'app/navigation/DrawerContext';
import { useCallback } from 'react';
import { useModal } from './ModalContext';
import { ModalType } from './ModalType';

const noDrawer = () => () => {};

/** Opens a member's profile as a dialog. */
export function useOpenUserProfileModal() {
  const { openModal } = useModal();
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer ?? noDrawer;
  const openUserProfileModal = useCallback(
    async ({ userId }: { userId: number }) =>
      openModal(ModalType.userProfile, { noPadding: true }, { userId, toggleRightDrawer }),
    [openModal, toggleRightDrawer],
  );
  return { openUserProfileModal };
}
