import { Translate } from 'app/_translate';
import { FolderAutoComplete } from 'app/_views/AddPost/Destination/FolderAutoComplete';
import { RoomAutoComplete } from 'app/_views/AddPost/Destination/RoomAutoComplete';

/** Moves a post that is being edited to another room or folder. */
export default function DestinationPickers() {
  return (
    <>
      <RoomAutoComplete />
      <FolderAutoComplete label={<Translate id="folder" />} />
    </>
  );
}
