/*
 * Puts the edit mode's buttons into the floating bar, which it shares with the preview through a
 * context. The effect fills and shows the bar when editing starts, when a preview ends and when
 * `allowSave` changes; its cleanup hides the bar again.
 */
import { faSave, faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import {
  type FloatingAction,
  useFloatingActionIndicatorContext,
} from 'app/_components/FloatingActionIndicator/FloatingActionIndicatorContext';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { Translate } from 'app/_translate';
import { useEffect } from 'react';

interface Options {
  isEditing: boolean;
  allowSave: boolean;
  onCancel: () => void;
  onSave: () => void;
}

/** Shows the floating cancel and save buttons while editing, unless a preview is using the bar. */
export function useEditBar({ isEditing, allowSave, ...handlers }: Options) {
  const bar = useFloatingActionIndicatorContext();
  // The label outlives the mode that set it.
  const isPreviewing = Boolean(bar?.isActive && bar.labelId === 'preview_mode');
  // Read through a ref, new handlers or a new context value on a render don't run the effect
  // again, yet a click calls the current handler.
  const latest = useLatest({ bar, isPreviewing, ...handlers });

  useEffect(() => {
    if (!isEditing || isPreviewing) return;
    const cancel: FloatingAction = {
      id: 'cancelEdit',
      label: <Translate id="cancel" />,
      icon: faTimesCircle,
      onClick: () => latest.current.onCancel(),
      extraButtonProps: { secondary: true },
    };
    const save: FloatingAction = {
      id: 'save',
      label: <Translate id="save" />,
      icon: faSave,
      onClick: () => latest.current.onSave(),
    };
    const actions = allowSave ? [cancel, save] : [cancel];
    latest.current.bar?.setSettings({ labelId: 'edit_room_mode', actions });
    latest.current.bar?.setIsActive(true);
    return () => {
      // A preview that has taken over the bar would vanish if it were switched off here.
      if (!latest.current.isPreviewing) latest.current.bar?.setIsActive(false);
    };
  }, [isEditing, isPreviewing, allowSave, latest]);
}
