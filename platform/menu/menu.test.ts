/*
 * Checks menus through requests to an in-process platform: what a member sees, how an
 * administrator's edits reach the others, and which edits are refused. A new platform is made
 * before each test, so tests may change the store directly and compare published events exactly.
 * The tests of editing take the payload from editedMenu, change it where needed, and send it back
 * as the editor would.
 */
import { beforeEach, expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import type { MenuItem } from './links';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

type Items = Record<string, MenuItem & { children: string[]; expand: boolean }>;
const menuOf = (username: string): Promise<{ order: string[]; menuItems: Items }> =>
  platform.request(username, '{ getMyMenu }');

/**
 * Builds a room's menu id from its stored id, such as `l7` for room 7. An unknown name gives
 * `lundefined` instead of an error.
 */
const keyOf = (name: string) => `l${platform.store.rooms.find((room) => room.name === name)?.id}`;

const SAVE = 'mutation M($input: UpdateMenuEditsInput!) { updateMenuFromEdit(input: $input) }';

/** What the menu editor sends for an unchanged menu. */
async function editedMenu(username: string) {
  const { order, menuItems } = await menuOf(username);
  const categories = Object.values(menuItems).filter((item) => item.__typename === 'Category');
  // Titles go back as translated and open states as this member sees them. arrangeMenu compares
  // both with the member's own view to tell what was really edited.
  return {
    order,
    parents: Object.fromEntries(categories.map(({ id, children }) => [id, children])),
    extend: Object.fromEntries(
      categories.map(({ id, value, expand }) => [id, { title: value, type: 'section', expand }]),
    ),
  };
}

test("favourites and open categories are per member, and that member's clients are notified", async () => {
  // The same link is added twice on purpose: the list must hold it once.
  const room = keyOf('Ideas');
  await platform.request('jun', `mutation { addLinkToFavorites(id: "${room}") }`);
  await platform.request('jun', `mutation { addLinkToFavorites(id: "${room}") }`);
  await platform.request(
    'jun',
    'mutation { toggleCategoryOpenState(id: "chatsSection", isOpen: false) { id } }',
  );
  const [jun, hanna] = await Promise.all([menuOf('jun'), menuOf('hanna')]);
  expect(jun.menuItems.favoritesSection?.children.filter((id) => id === room)).toHaveLength(1);
  expect(jun.menuItems.chatsSection?.expand).toBe(false);
  expect(hanna.menuItems.favoritesSection?.children).toEqual([]);
  expect(hanna.menuItems.chatsSection).toMatchObject({ expand: true, value: 'Chats' });
  // Three requests make three events, the repeated favourite included. They name one user, whereas
  // an edit for everyone is published once with user id 0.
  expect(platform.publishedOn('menuUpdates')).toEqual(Array(3).fill({ appId: 4107, userId: 4 }));

  const secret = keyOf('Management round');
  await expect(
    platform.request('jun', `mutation { addLinkToFavorites(id: "${secret}") }`),
  ).rejects.toThrow('not found');
});

test('menu edits apply to everyone, and items hidden from the editor keep their position', async () => {
  // Ada isn't a member of this room, which someone else added to the category.
  platform.store.rooms.find(({ name }) => name === 'Bees')?.memberIds.delete(1);
  // At index 1 the hidden room has a predecessor, after which withUnseen must put it back.
  platform.store.menu.groups.get('section1')?.children.splice(1, 0, keyOf('Bees'));

  const input = await editedMenu('ada');
  const ideas = keyOf('Ideas');
  for (const children of Object.values(input.parents)) {
    if (children.includes(ideas)) children.splice(children.indexOf(ideas), 1);
  }
  // Unlike the room, `calendar` stays in the sent startPages list, where it stood only by default.
  // That list counts as unchanged, so the stored one is kept, and `calendar` leaves it because
  // section99 now places it.
  input.parents.section99 = [ideas, 'calendar'];
  input.extend.section99 = { title: 'Every day', type: 'section', expand: false };
  input.order.unshift('section99');
  // Makes the sent list differ from the one Ada saw. An unchanged list would be kept as stored,
  // and the hidden room would never have to be merged back.
  input.parents.section1?.pop();
  // Delete the category and move its rooms to the top level.
  input.order.push(...(input.parents.section2 ?? []));
  input.parents.roomsSection = input.parents.roomsSection?.filter((id) => id !== 'section2') ?? [];
  delete input.parents.section2;
  delete input.extend.section2;
  await platform.request('ada', SAVE, { input });

  const { order, menuItems } = await menuOf('hanna');
  expect(order[0]).toBe('section99');
  expect(menuItems.section99).toMatchObject({
    value: 'Every day',
    expand: false,
    children: [ideas, 'calendar'],
  });
  expect(menuItems.startPages?.children).not.toContain('calendar');
  expect(menuItems.section2).toBeUndefined();
  // The title that Ada's editor echoed must not be stored: it stays a phrase id, which Hanna gets
  // in German.
  expect(menuItems.favoritesSection?.value).toBe('Favoriten');
  expect((await menuOf('jun')).order).toContain(keyOf('R&D <winter blends>'));
  expect((await menuOf('dmitri')).menuItems.section1?.children).toContain(keyOf('Bees'));
  expect(platform.store.menu.groups.get('section1')?.children[1]).toBe(keyOf('Bees'));
  expect(platform.publishedOn('menuUpdates')).toEqual([{ appId: 4107, userId: 0 }]);
});

test('saving an unchanged menu leaves the stored one as it was', async () => {
  platform.store.rooms.find(({ name }) => name === 'Bees')?.memberIds.delete(1);
  platform.store.menu.groups.get('section1')?.children.unshift(keyOf('Bees'));
  // Gives Ada an open state of her own. The editor echoes it, and saving must not make it the
  // default for everyone.
  await platform.request(
    'ada',
    'mutation { toggleCategoryOpenState(id: "section1", isOpen: false) { id } }',
  );
  // A copy is needed, because arrangeMenu changes this same menu object, and comparing it with
  // itself would prove nothing.
  const before = structuredClone(platform.store.menu);
  await platform.request('ada', SAVE, { input: await editedMenu('ada') });
  expect(platform.store.menu).toEqual(before);
});

test('rejects a cyclic menu, and edits by anyone but a super administrator', async () => {
  const input = await editedMenu('ada');
  await expect(platform.request('tomasz', SAVE, { input })).rejects.toThrow('Super administrators');
  // roomsSection already holds section2, so this closes a loop.
  input.parents.section2 = ['roomsSection'];
  await expect(platform.request('ada', SAVE, { input })).rejects.toThrow('hold itself');
  // rejectCycles runs before the new groups are assigned, so a refused save leaves the menu as it
  // was.
  expect((await menuOf('ada')).menuItems.section2?.children).not.toContain('roomsSection');
});
