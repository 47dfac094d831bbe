import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { Translate } from 'app/_translate';
import { useEffect, useState } from 'react';

/** Returns a function that changes the post's form, and first asks if that may end uploads. */
export function useUploadsQuestion() {
  const { choosePlace } = usePostContextState();
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { isOpen, openModal } = useModal();
  const [isAsking, setAsking] = useState(false);
  if (isAsking && !isOpen) setAsking(false);
  // A draft that is created meanwhile must not fix the former place.
  useEffect(() => (isAsking ? choosePlace() : undefined), [isAsking, choosePlace]);

  return (change: () => void) => {
    if (!hasPendingFileUploads) return change();
    setAsking(true);
    openModal(ModalType.confirmAction, undefined, {
      message: <Translate id="uploads_will_be_lost" />,
      confirmAction: change,
    });
  };
}
