import { FolderItem } from 'app/_views/ListViews/ListItems/FolderItem';
import { RoomEditorSection } from 'app/_views/RoomEditor/RoomEditorContext';
import { InfoSection } from './InfoSection';
import { useRoomInfoContext } from './RoomInfoContext';

export function Folders() {
  const { folders } = useRoomInfoContext();
  return (
    <InfoSection titleId="folders" sectionToEdit={RoomEditorSection.folders}>
      {folders.map((folder) => (
        <FolderItem key={folder.id} {...folder} />
      ))}
    </InfoSection>
  );
}
