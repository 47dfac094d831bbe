import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Translate } from 'app/_translate';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { Spinner } from 'lib/components/Spinner';
import { useEffect, useEffectEvent } from 'react';
import { chosenId, type Folder, getSearchFolderEntity } from '../Destination/destinationRules';

interface FolderAutocompleteProps {
  roomId: number;
  onStateChange: (folder?: Folder) => void;
}

/** Picks any folder of a room. An only folder is chosen without a picker. */
export function FolderAutocomplete({ roomId, onStateChange }: FolderAutocompleteProps) {
  const { data: room, loading, error, refetch } = useRoom({ roomId });
  const { folders = [] } = room;

  const only = folders.length === 1 ? folders[0] : undefined;
  const choose = useEffectEvent(onStateChange);
  useEffect(() => {
    if (only) choose(only);
  }, [only]);

  if (loading) return <Spinner isRelative size={25} text={<Translate id="loading_folder" />} />;
  if (error && !room.id) return <LoadFailure error={error} onRetry={refetch} />;
  if (folders.length < 2) return null;
  return (
    <AutoComplete
      label={<Translate id="folder" />}
      options={folders.map(getSearchFolderEntity)}
      onStateChange={(entries) => onStateChange(folders.find(({ id }) => id === chosenId(entries)))}
    />
  );
}
