import { faCog } from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { Button } from 'lib/ui';
import { useRoomEditorContext, ViewTypes } from './RoomEditorContext';

/** Opens the room editor; hidden while it is open. */
export function RoomSettingsButton() {
  const editor = useRoomEditorContext();
  const label = useTranslate({ id: 'room_settings' });
  if (editor?.currentView !== ViewTypes.view) return null;
  return (
    <ShowHideWrapper id="edit-room-button">
      <Button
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
