import { faSave, faUndo } from '@fortawesome/free-solid-svg-icons';
import { useFloatingActionIndicatorContext } from 'app/_components/FloatingActionIndicator/FloatingActionIndicatorContext';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { Translate } from 'app/_translate';
import { startTransition, useEffect } from 'react';

interface Options {
  isEdited: boolean;
  isSaving: boolean;
  onRevert: () => void;
  onSave: () => void;
}

/** Shows the floating revert and save buttons while the form has unsaved edits. */
export function useSaveBar({ isEdited, isSaving, ...handlers }: Options) {
  const latest = useLatest({ bar: useFloatingActionIndicatorContext(), ...handlers });

  useEffect(() => {
    if (!isEdited) return;
    // After the keystroke that made the first edit has been painted.
    startTransition(() => {
      latest.current.bar?.setSettings({
        labelId: 'form_edited',
        actions: [
          {
            id: 'revertChanges',
            label: <Translate id="revert_changes" />,
            icon: faUndo,
            onClick: () => latest.current.onRevert(),
            extraButtonProps: { secondary: true },
          },
          {
            id: 'save',
            label: <Translate id="save" />,
            icon: faSave,
            onClick: () => latest.current.onSave(),
          },
        ],
      });
      latest.current.bar?.setIsActive(true);
    });
    return () => latest.current.bar?.setIsActive(false);
  }, [isEdited, latest]);

  // Edits made during a save bring the bar back, but have to wait for their turn.
  useEffect(() => {
    if (!isSaving) return;
    latest.current.bar?.setIsSavable(false);
    return () => latest.current.bar?.setIsSavable(true);
  }, [isSaving, latest]);
}
