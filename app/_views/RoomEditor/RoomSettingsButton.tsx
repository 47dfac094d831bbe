import { faCog } from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { Button } from 'lib/ui';
import { useEffect, useRef } from 'react';
import { useRoomEditorContext, ViewTypes } from './RoomEditorContext';

/** Opens the room editor; hidden while it is open. */
export function RoomSettingsButton() {
  const editor = useRoomEditorContext();
  const label = useTranslate({ id: 'room_settings' });
  const button = useRef<HTMLButtonElement>(null);
  const isEditingSettings = editor?.currentView === ViewTypes.editSettings;
  const wasEditing = useRef(false);
  // The save bar goes when the editor closes, and the focus would go with it.
  useEffect(() => {
    if (wasEditing.current) button.current?.focus({ preventScroll: true });
    wasEditing.current = isEditingSettings;
  }, [isEditingSettings]);

  if (editor?.currentView !== ViewTypes.view) return null;
  return (
    <ShowHideWrapper id="edit-room-button">
      <Button
        ref={button}
        tertiary
        withBorder
        width="auto"
        rightIcon={faCog}
        aria-label={label}
        onClick={() => editor.setCurrentView(ViewTypes.editSettings)}
      />
    </ShowHideWrapper>
  );
}
