/*
 * Turns the id of a menu link into a room id, loads that room and lists its folders as links to
 * the room's page, with the folder's id in the query. The list fades in below a thin line.
 */
import { keyframes } from '@emotion/react';
import { faFolder } from '@fortawesome/free-solid-svg-icons';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { roomIdOfLink } from 'app/vantor/hooks/shared/roomLinkId';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { RowLink } from './RowLink';

/** The folders of the room that a menu link leads to. */
export function Folders({ id }: { id: string }) {
  const roomId = roomIdOfLink(id);
  const { loading, data: room } = useRoom({ roomId });
  // The spinner stands only for folders that are not there yet, so loading again leaves a list on
  // the screen.
  if (loading && !room.folders) return <Spinner size={50} isRelative />;
  // A missing room id is dealt with only here, because the hook above has to run on every render.
  if (!roomId || !room.folders?.length) return null;
  return (
    <List>
      {room.folders.map((folder) => (
        <Folder key={folder.id} roomId={roomId} folder={folder} />
      ))}
    </List>
  );
}

const Folder = ({ roomId, folder }: { roomId: number; folder: { id: number; name: string } }) => (
  <li>
    <RowLink to={`/rooms/${roomId}?folder=${folder.id}`}>
      <FolderIcon icon={faFolder} />
      <Name dir="auto">{folder.name}</Name>
    </RowLink>
  </li>
);

const List = styled.ul`
  margin: 0.375rem 0 0;
  padding: 0.375rem 0 0;
  border-top: 1px solid ${neutral(200)};
  list-style: none;
  animation: ${keyframes`from { opacity: 0; }`} 350ms;
`;

const FolderIcon = styled(Glyph)`
  flex: none;
  color: ${neutral(400)};
`;

const Name = styled(T6)`
  min-width: 0;
  overflow-wrap: anywhere;
`;
