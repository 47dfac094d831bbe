/*
 * Opens a confirmation modal through the modal context on mount and renders nothing itself. A
 * change of the modal from open to closed is turned into a call of onClose.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { useTranslate } from 'app/_translate';
import { useEffect, useEffectEvent } from 'react';

interface DialogProps {
  message: string;
  onConfirm: () => void;
  /** Called whenever the dialog closes, confirmed or not. */
  onClose: () => void;
}

/** Asks the member whether to leave unsaved content behind. */
export function Dialog({ message, onConfirm, onClose }: DialogProps) {
  const { isOpen, openModal, closeModal } = useModal();
  const wasOpen = usePrevious(isOpen);
  const title = useTranslate({ id: 'unsaved_content' });
  const openPrompt = useEffectEvent(() =>
    openModal(
      ModalType.confirmAction,
      { title },
      { message, confirmAction: onConfirm, hideLoading: true },
    ),
  );
  // openPrompt is an effect event, so a new title or message doesn't run this effect again. The
  // cleanup closes the modal if the component unmounts first.
  useEffect(() => {
    openPrompt();
    return closeModal;
  }, [closeModal]);
  useEffect(() => {
    // Comparing with the previous value keeps onClose from firing before the modal has opened.
    if (wasOpen && !isOpen) onClose();
  }, [wasOpen, isOpen, onClose]);
  return null;
}
