import { DEFAULT_STATE, type RoomState } from 'app/_components/Room/roomState';
import { expect, test } from 'vitest';
import { editsSince, peopleSince } from './editsSince';

const folder = (id: number | string, name: string, form = 'form-1') => ({
  id,
  name,
  form: { id: form, label: '' },
});

test('a created room gets what was changed since, and the pictures that were never sent', () => {
  const picked = { banner: 'data:banner', bannerFile: new File([], 'banner.png') };
  const sent: RoomState = {
    ...DEFAULT_STATE,
    ...picked,
    name: 'Tea ',
    folders: [folder('one', 'News'), folder('two', 'Plans')],
  };
  const edited = {
    ...sent,
    description: 'For all',
    folders: [folder('one', 'Notes'), folder('two', 'Plans'), folder('three', 'More')],
  };
  const stored = {
    ...DEFAULT_STATE,
    banner: '/default.png',
    name: 'Tea',
    folders: [folder(7, 'News'), folder(8, 'Plans')],
  };
  expect(editsSince(sent, edited, stored)).toEqual({
    state: {
      ...stored,
      ...picked,
      description: 'For all',
      folders: [folder('three', 'More'), folder(7, 'Notes'), folder(8, 'Plans')],
    },
    isContested: false,
    removedFolders: [],
  });
});

const [one, two] = [folder('one', 'News'), folder('two', 'News')];

test.each([
  { what: 'removed', edited: [two], stored: [7, 8], removed: [7] },
  { what: 'removed before, with a colleague’s like it', edited: [one, two], stored: [9, 7, 8] },
  {
    what: 'given another form',
    edited: [folder('one', 'News', 'form-2'), two],
    stored: [7, 8],
    removed: [7],
    created: ['one'],
  },
  { what: 'deleted by a colleague', edited: [one, two], stored: [7] },
])('a folder that was $what', ({ edited, stored, removed = [], created = [] }) => {
  const room = (folders: RoomState['folders']) => ({ ...DEFAULT_STATE, folders });
  const now = room(stored.map((id) => folder(id, 'News')));
  const { state, removedFolders } = editsSince(room([one, two]), room(edited), now);
  expect(removedFolders.map(({ storedId }) => storedId)).toEqual(removed);
  expect(state.folders.map(({ id }) => id)).toEqual([...created, ...stored]);
});

test('only those who were sent lose their role, groups before people', () => {
  const entry = (id: string, type: 'user' | 'group' = 'user') => ({ id, type, label: id });
  const [ada, jun, kim, team] = [entry('ada'), entry('jun'), entry('kim'), entry('team', 'group')];
  const sent = { owners: [ada, jun], members: [kim, team] };
  expect(peopleSince(sent, { owners: [kim], members: [jun] })).toEqual({
    picked: { owners: [kim], members: [jun] },
    withdrawn: [
      { entry: team, staysMember: false },
      { entry: ada, staysMember: false },
      { entry: jun, staysMember: true },
    ],
  });
});
