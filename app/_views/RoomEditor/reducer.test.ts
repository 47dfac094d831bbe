/*
 * Checks how an open edit of a room is combined with a newer stored version. The cases go through
 * `reducer` with a `rebaseState` action, which compares the edited and the stored room with the
 * common `base` and keeps whatever differs on the edited side. The last test calls `lostFolderOf`
 * directly, as that only detects a deleted folder and changes no state.
 */
import { DEFAULT_STATE, type RoomState } from 'app/_components/Room/roomState';
import { expect, test } from 'vitest';
import { lostFolderOf, reducer } from './reducer';

/**
 * A numeric id stands for a stored folder, a string such as 'local' for one that has been added in
 * the editor and has no stored id yet.
 */
const folder = (id: number | string, name: string) => ({
  id,
  name,
  form: { id: 'form-1', label: '' },
});
const base: RoomState = {
  ...DEFAULT_STATE,
  name: 'Sales',
  icon: '/app.png',
  options: { wiki: false, requestRoom: false },
  folders: [folder(1, 'News'), folder(2, 'Old')],
};
/**
 * One instance serves as both the edited and the expected file, so the case holds when the reducer
 * passes the picked file through as it is.
 */
const file = new File([], 'picked.png');
const star = { name: 'faStar' };

type Change = Partial<RoomState>;

// Each `Change` lists just the fields that differ from `base`. In the folder case, folder 2 is
// renamed here but missing from the stored list, so the result drops it: deletion wins over an
// edit.
test.each<[string, Change, Change, Change]>([
  // What the member edited, what changed on the server, the result
  [
    'takes over only the fields that were not edited',
    { name: 'Mine' },
    { name: 'Theirs', description: 'New' },
    { name: 'Mine', description: 'New' },
  ],
  [
    'merges options one by one',
    { options: { wiki: true, requestRoom: false } },
    { options: { wiki: false, requestRoom: true } },
    { options: { wiki: true, requestRoom: true } },
  ],
  [
    'keeps new and renamed folders, and follows additions and deletions',
    { folders: [folder('local', 'Draft'), folder(1, 'Renamed'), folder(2, 'Renamed too')] },
    { folders: [folder(1, 'News'), folder(3, 'Added')] },
    { folders: [folder('local', 'Draft'), folder(1, 'Renamed'), folder(3, 'Added')] },
  ],
  [
    'takes a new folder for created after a save whose answer was lost',
    { folders: [folder('local', 'Draft'), folder('other', 'Plans'), ...base.folders] },
    { folders: [...base.folders, folder(3, 'Draft')] },
    { folders: [folder('other', 'Plans'), ...base.folders, folder(3, 'Draft')] },
  ],
  [
    'keeps picked files, and no designed icon hides a picked one',
    { icon: 'data:icon', iconFile: file, banner: 'data:banner', bannerFile: file },
    { svgIcon: star, banner: '/theirs.png' },
    { icon: 'data:icon', iconFile: file, svgIcon: null, banner: 'data:banner', bannerFile: file },
  ],
  ['follows an icon that was not edited', {}, { svgIcon: star }, { svgIcon: star }],
])('a change of the stored room %s', (_, edited, stored, expected) => {
  const action = { type: 'rebaseState', base, stored: { ...base, ...stored } } as const;
  expect(reducer({ ...base, ...edited }, action)).toEqual({ ...base, ...expected });
});

test('only the loss of a folder that was edited here is worth a word', () => {
  // Folder 2 is deleted. It is unedited in the first check, so nothing is reported.
  const stored = { ...base, folders: [folder(1, 'News')] };
  expect(lostFolderOf(base, base, stored)).toBeUndefined();
  // Both folders are renamed, but folder 1 is still stored, which leaves folder 2 as the one lost.
  const edited = { ...base, folders: [folder(1, 'Latest'), folder(2, 'Archive')] };
  expect(lostFolderOf(edited, base, stored)).toEqual(folder(2, 'Archive'));
});
