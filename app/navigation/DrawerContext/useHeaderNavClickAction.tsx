import { ModalType, useModal } from 'app/_components/Modals';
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

interface OpenWork {
  /** Whether the drawer covers the screen that the header leads to. */
  isInTheWay: boolean;
  rightDrawerType: RightDrawerType | null;
  close: DrawerEventHandler;
}

/** Lets the header's controls ask before they take a member away from what the right drawer holds. */
export function useHeaderNavClickAction({ isInTheWay, rightDrawerType, close }: OpenWork) {
  const { openModal } = useModal();
  return useCallback(
    <Event extends DrawerEvent>(event: Event, action: (event: Event) => void) => {
      if (!isInTheWay) return action(event);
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
    [openModal, isInTheWay, rightDrawerType, close],
  );
}
