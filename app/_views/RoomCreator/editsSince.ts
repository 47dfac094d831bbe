import type { RoomState } from 'app/_components/Room/roomState';
import { reducer } from 'app/_views/RoomEditor/reducer';

/** What was changed in the creator since it sent the room, as edits of the room that is stored now. */
export function editsSince(sent: RoomState, edited: RoomState, stored: RoomState): RoomState {
  const withStoredFolders = (state: RoomState) => ({
    ...state,
    folders: state.folders.map((folder) => {
      const name = sent.folders.find(({ id }) => id === folder.id)?.name.trim();
      const created = stored.folders.find((one) => one.name === name);
      return created ? { ...folder, id: created.id } : folder;
    }),
  });
  // Pictures follow once the room exists, so they weren't sent with it.
  const { icon, iconFile, svgIcon, banner, bannerFile } = stored;
  const base = { ...withStoredFolders(sent), icon, iconFile, svgIcon, banner, bannerFile };
  return reducer(withStoredFolders(edited), { type: 'rebaseState', base, stored });
}

/** The people who were picked since, and aren't in the room yet. */
export function peopleSince(sent: RoomState, { owners, members }: RoomState) {
  const isNew = ({ id }: { id: string }) =>
    ![...sent.owners, ...sent.members].some((one) => one.id === id);
  return { owners: owners.filter(isNew), members: members.filter(isNew) };
}
