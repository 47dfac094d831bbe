import { useAddOnDraftCloseConfirmModal } from './useAddOnDraftCloseConfirmModal';

/**
 * Protects what was written when the composer is left. Render it outside the composer's dialog
 * stack: its dialog has to outlive the drawer.
 */
export function DraftGuard({ isClone }: { isClone: boolean }) {
  useAddOnDraftCloseConfirmModal({ isClone });
  return null;
}
