import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { T6 } from 'lib/styling';
import { useCallback } from 'react';
import type { DrawerEvent } from './drawerEvent';
import { RightDrawerType } from './RightDrawerType';

const invitation = {
  lines: [
    'You are in the middle of sending your invites.',
    'Do you want close your invite screen?',
  ],
  confirm: 'Yes, close invite screen',
};
const post = {
  lines: [
    'You have in the middle of creating your post.',
    'Do you want to close your post creation?',
  ],
  confirm: 'Yes, close new post',
};

interface HeaderNavClickOptions {
  /** Whether the right drawer covers the screen being navigated to. */
  coversScreen: boolean;
  rightDrawerType: RightDrawerType | null;
  isRightDrawerUnsaved: () => boolean;
  /** Closes the drawer, after its own question if there is unsaved work, and then calls back. */
  closeRightDrawer: (then: () => void) => void;
}

/** On a phone, wraps a header action in a confirmation while the right drawer covers the screen. */
export function useHeaderNavClickAction({
  coversScreen,
  rightDrawerType,
  isRightDrawerUnsaved,
  closeRightDrawer,
}: HeaderNavClickOptions) {
  const { openModal } = useModal();
  return useCallback(
    <Event extends DrawerEvent>(event: Event, action: (event: Event) => void) => {
      if (!coversScreen) return action(event);
      const leave = () => closeRightDrawer(() => action(event));
      if (isRightDrawerUnsaved()) return leave();
      const { lines, confirm } = rightDrawerType === RightDrawerType.addUser ? invitation : post;
      openModal(
        ModalType.confirmAction,
        {},
        {
          message: lines.map((line) => (
            <T6 as="p" key={line}>
              {line}
            </T6>
          )),
          confirmButtonText: confirm,
          confirmAction: leave,
        },
      );
    },
    [openModal, coversScreen, rightDrawerType, isRightDrawerUnsaved, closeRightDrawer],
  );
}
