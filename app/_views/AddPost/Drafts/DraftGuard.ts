import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useEffect, useEffectEvent } from 'react';
import { useAddOnDraftCloseConfirmModal } from './useAddOnDraftCloseConfirmModal';

/**
 * Protects what was written when the drawer or the page closes. Render it outside the composer's
 * dialog stack: its dialog has to outlive the drawer.
 */
export function DraftGuard({ isClone }: { isClone: boolean }) {
  const { hasUnsavedChanges, saveDraftNow } = usePostContextState();
  const { hasPendingFileUploads } = useInFlightAttachments();
  useAddOnDraftCloseConfirmModal({ isClone });

  const onUnload = useEffectEvent((event: BeforeUnloadEvent) => {
    if (!hasUnsavedChanges() && !hasPendingFileUploads) return;
    event.preventDefault();
    void saveDraftNow();
  });
  useEffect(() => {
    const listener = (event: BeforeUnloadEvent) => onUnload(event);
    window.addEventListener('beforeunload', listener);
    return () => window.removeEventListener('beforeunload', listener);
  }, []);
  return null;
}
