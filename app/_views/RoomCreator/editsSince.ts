import { cleanSearchEntities } from 'app/_components/Room/cleanSearchEntities';
import type { FolderRow, RoomState } from 'app/_components/Room/roomState';
import { isEqual } from 'app/_helpers/isEqual';
import { hasConflict } from 'app/_helpers/unsavedWork/mergeEdits';
import { reducer } from 'app/_views/RoomEditor/reducer';
import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

/** A folder that was sent, and is stored now, but no longer wanted. */
export interface RemovedFolder extends FolderRow {
  storedId: number;
}

/** Finds the stored folder that each sent one has become. */
function createdFrom(sent: FolderRow[], stored: FolderRow[]) {
  // Those that a colleague has added since are younger.
  const left = stored.toSorted((one, other) => Number(one.id) - Number(other.id));
  return new Map(
    sent.map(({ id, name, form }) => {
      const index = left.findIndex((one) => one.name === name.trim() && one.form.id === form.id);
      return [id, index < 0 ? undefined : left.splice(index, 1)[0]];
    }),
  );
}

/** What both sides can change before the creator first sees the stored room. The rest has defaults. */
const contestable = ({ name, visibility, folders }: RoomState) => ({
  name,
  visibility,
  folders: folders.map((folder) => ({ id: folder.id, name: folder.name })),
});

/**
 * What was changed in the creator since it sent the room, as edits of the room that is stored now, and
 * the folders to delete from that.
 */
export function editsSince(sent: RoomState, edited: RoomState, stored: RoomState) {
  const created = createdFrom(sent.folders, stored.folders);
  const withStoredFolders = (state: RoomState) => ({
    ...state,
    folders: state.folders.flatMap((folder) => {
      const before = sent.folders.find(({ id }) => id === folder.id);
      // A stored folder keeps its form, so another form means another folder.
      if (before?.form.id !== folder.form.id) return folder;
      const id = created.get(folder.id)?.id;
      if (id) return { ...folder, id };
      // A colleague has renamed or deleted it.
      return isEqual(folder, before) ? [] : folder;
    }),
  });
  // Pictures follow once the room exists, so they weren't sent with it.
  const { icon, iconFile, svgIcon, banner, bannerFile } = stored;
  const base = { ...withStoredFolders(sent), icon, iconFile, svgIcon, banner, bannerFile };
  const own = withStoredFolders(edited);
  return {
    state: reducer(own, { type: 'rebaseState', base, stored }),
    isContested: hasConflict(contestable(base), contestable(own), contestable(stored)),
    removedFolders: sent.folders.flatMap((folder): RemovedFolder[] => {
      const storedId = Number(created.get(folder.id)?.id);
      const isGone = storedId && !own.folders.some(({ id }) => id === storedId);
      return isGone ? [{ ...folder, storedId }] : [];
    }),
  };
}

type People = Pick<RoomState, 'owners' | 'members'>;

const idsOf = (...lists: SearchEntity[][]) => lists.flat().map(({ id }) => id);

/** Who was picked since, and whose role has to be withdrawn. An owner may stay as a member. */
export function peopleSince(sent: People, { owners, members }: People) {
  const lost = [
    ...cleanSearchEntities(sent.owners, idsOf(owners)),
    ...cleanSearchEntities(sent.members, idsOf(owners, members)),
  ];
  const isGroup = ({ type }: SearchEntity) => type === SearchEntityType.group;
  return {
    picked: {
      owners: cleanSearchEntities(owners, idsOf(sent.owners)),
      members: cleanSearchEntities(members, idsOf(sent.members)),
    },
    // Groups first: nobody can be taken out of a room that they are in through a group.
    withdrawn: [...lost.filter(isGroup), ...lost.filter((one) => !isGroup(one))].map((entry) => ({
      entry,
      staysMember: idsOf(members).includes(entry.id),
    })),
  };
}
