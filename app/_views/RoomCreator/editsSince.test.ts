import { DEFAULT_STATE, type RoomState } from 'app/_components/Room/roomState';
import { expect, test } from 'vitest';
import { editsSince } from './editsSince';

const folder = (id: number | string, name: string) => ({
  id,
  name,
  form: { id: 'form-1', label: '' },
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
    ...stored,
    ...picked,
    description: 'For all',
    folders: [folder('three', 'More'), folder(7, 'Notes'), folder(8, 'Plans')],
  });
});
