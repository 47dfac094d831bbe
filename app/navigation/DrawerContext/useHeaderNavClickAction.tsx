import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { T6 } from 'lib/styling';
import { useCallback } from 'react';
import type { DrawerEvent, DrawerEventHandler } from './drawerEvent';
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
  close: DrawerEventHandler;
}

/** Wraps a header action in a confirmation when it would discard the right drawer's form. */
export function useHeaderNavClickAction({
  coversScreen,
  rightDrawerType,
  close,
}: HeaderNavClickOptions) {
  const { openModal } = useModal();
  return useCallback(
    <Event extends DrawerEvent>(event: Event, action: (event: Event) => void) => {
      if (!coversScreen) return action(event);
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
          confirmAction: () => {
            close(event);
            action(event);
          },
        },
      );
    },
    [openModal, coversScreen, rightDrawerType, close],
  );
}
