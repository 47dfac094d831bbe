import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { history } from 'app/_helpers/history';
import { LinkBase } from 'app/_views/ListViews/ListItems/Base/LinkBase';
import { RoomEditorSection } from 'app/_views/RoomEditor/RoomEditorContext';
import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { InfoSection } from './InfoSection';
import { useRoomInfoContext } from './RoomInfoContext';

/** The room's owners. */
export function Admins() {
  const { admins } = useRoomInfoContext();
  return (
    <InfoSection titleId="loop_owners" sectionToEdit={RoomEditorSection.owners}>
      {admins.map((admin) => (
        <Admin key={admin.id} {...admin} />
      ))}
    </InfoSection>
  );
}

/** Opens the owner's profile beside the member list, filtered to that owner. */
function Admin(admin: Room['admins'][number]) {
  const { roomId } = useRoomInfoContext();
  const query = encodeURIComponent(admin.alias ?? '');
  return (
    <LinkBase
      leftIconComponent={
        <span aria-hidden>
          <UserAvatar user={admin} size={25} />
        </span>
      }
      label={admin.displayName}
      onClick={() => history.push(`/rooms/${roomId}/members/${admin.id}?q=${query}`)}
    />
  );
}
