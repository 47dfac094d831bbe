import { Translate } from 'app/_translate';
import { type ReactNode, useCallback } from 'react';
import { useModal } from './ModalContext';
import { ModalType } from './ModalType';

/** Asks a signed-in member before another session replaces theirs. */
export function useConfirmSwitch() {
  const { openModal } = useModal();
  return useCallback(
    (message: ReactNode) =>
      new Promise<boolean>((resolve) => {
        openModal(
          ModalType.confirmAction,
          {
            title: <Translate id="launch_switch_title" />,
            permanent: true,
          },
          {
            message,
            confirmButtonText: <Translate id="switch_user" />,
            confirmAction: () => resolve(true),
            cancelAction: () => resolve(false),
          },
        );
      }),
    [openModal],
  );
}
