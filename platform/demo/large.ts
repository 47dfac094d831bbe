/*
 * Grows the demo organisation to the numbers in `SIZE`. The ordinary demo is seeded first and
 * `fill` then tops up the tables, so the demo's own records count towards the totals. The order
 * matters: the members are complete before groups, rooms and views are spread over them, and
 * `seedBranches` comes last because it adds as many posts as are still lacking.
 */
import { HOUR, secondsNow } from '../clock';
import { found } from '../guards';
import type { Store } from '../store';
import { newPlugin } from '../store/plugins';
import { newPost, nextPublishedAs } from '../store/posts';
import { newRoom } from '../store/rooms';
import { seedDemo } from '.';
import { addFile, addImage } from './attachments';
import { FORMS } from './forms';
import { seedGrowers } from './growers';
import { idOf } from './rooms';

/** How much there is of everything, the demo organisation's own included. */
const SIZE = { members: 5000, rooms: 1500, posts: 100_000, groups: 300, forms: 200, plugins: 500 };
const BRANCH_SIZE = 40;

const range = (length: number) => Array.from({ length }, (_, index) => index);

/** Calls `add` with the numbers of the records that a table of this size lacks. */
function fill(table: { all(): unknown[] }, size: number, add: (number: number) => void): void {
  // The start is read once, before anything is added. A table with 12 records and a size of 300
  // gets the numbers 13 to 300, and one that is already full gets none.
  for (let number = table.all().length + 1; number <= size; number++) add(number);
}

/**
 * The demo organisation, grown to the size of the largest that use the platform. Everybody is in the
 * demo's public rooms; ada also owns and follows the 1,500 others. "Ideas" has posts with more
 * comments, files and readers than usual.
 */
export function seedLargeDemo(store: Store): void {
  seedDemo(store);
  seedGrowers(store, SIZE.members);
  // Done before `seedBranches`, so that the branch rooms keep their few dozen members instead of
  // getting everybody.
  for (const room of store.rooms.filter(({ isPrivate, type }) => !isPrivate && type === 'room')) {
    for (const { id } of store.members.all()) room.memberIds.add(id);
  }
  seedGroups(store);
  seedForms(store);
  seedPlugins(store);
  seedLongPosts(store);
  seedBranches(store);
}

function seedGroups(store: Store): void {
  fill(store.groups, SIZE.groups, (number) => {
    const { id } = store.groups.add({
      name: `Branch ${number}`,
      description: '',
      backgroundColor: '#4B5A8C',
      type: 'local',
      status: 'active',
      roomRoles: new Map(),
    });
    for (const member of store.members.all()) {
      // Spreads the members by remainder: number 250 gets the ids 250, 550, 850 and so on up to
      // 4,750. A member gets at most one of the added groups, on top of the groups it already has.
      if (member.id % SIZE.groups === number) member.groupIds.push(id);
    }
  });
}

/** The last one is very long. */
function seedForms(store: Store): void {
  // The discussion form is the model for the others. Its id and fields are taken out, so the
  // copies share only the rest of its settings.
  const { id: _, fields, ...discussion } = found(store.forms.get(FORMS.discussion), 'Form');
  const text = found(fields[0], 'Field');
  fill(store.forms, SIZE.forms, (number) => {
    // Five fields for each form, and 150 for number 200, the last one.
    const copies = range(number === SIZE.forms ? 150 : 5).map((index) => {
      // Field ids are counted across the whole store, so copies of the same field still get
      // different ids in all the forms.
      store.lastFormFieldId += 1;
      // The first copy keeps the name of the original and the others are numbered, so a form of
      // five ends with `text_4`.
      return { ...text, id: store.lastFormFieldId, name: index ? `text_${index}` : text.name };
    });
    store.forms.add({ ...discussion, name: `Report ${number}`, fields: copies });
  });
}

/** For nobody, since they would all be in the menu. */
function seedPlugins(store: Store): void {
  fill(store.plugins, SIZE.plugins, (number) => {
    store.plugins.add(
      newPlugin({
        type: 'MenuLink',
        label: `Shop of branch ${number}`,
        options: { url: 'https://shop.example' },
        acl: { security: 'custom', includeUserGroupIds: [], excludeUserGroupIds: [] },
      }),
    );
  });
}

function seedLongPosts(store: Store): void {
  const room = store.rooms.find(({ name }) => name === 'Ideas');
  const folder = store.folders.find(({ roomId }) => roomId === room?.id);
  // Publishes a post by jun in "Ideas". If the room or its folder isn't there, the ids fall back
  // to 0 and nothing throws.
  const publish = (title: string, attachmentIds: number[] = []) =>
    store.posts.add({
      ...newPost({ title, formId: folder?.formId ?? 0, authorId: idOf('jun'), attachmentIds }),
      roomId: room?.id ?? 0,
      folderId: folder?.id ?? 0,
      form: { text: { name: 'text', value: '<p>What do you think?</p>' } },
      status: 'published',
      publishedAs: nextPublishedAs(store),
    });

  const read = publish('Read by 5,000');
  // One view for each member, which is why the members must have been grown before this.
  for (const { id } of store.members.all()) store.views.set(read.id, id);

  const discussed = publish('A thread of 600 comments');
  // The authors go round the ids 1 to 50. The times are a minute apart: the first comment is 600
  // minutes old and the last one a single minute.
  for (const index of range(600)) {
    store.comments.add({
      postId: discussed.id,
      parentId: 0,
      authorId: (index % 50) + 1,
      body: `<p>Comment ${index + 1}</p>`,
      attachmentIds: [],
      createdTimestamp: secondsNow() - (600 - index) * 60,
      editedTimestamp: null,
      draft: false,
      deleted: false,
    });
  }

  const file = { heading: 'Invoice', lines: ['Paid'] };
  const files = range(200).map((index) =>
    addFile(store, { name: `invoice-${index}.pdf`, ...file }),
  );
  const images = range(200).map(() => addImage(store, ['tarn at dawn']));
  publish('400 files and pictures', [...images, ...files]);
}

/** Rooms of a few dozen members, and all the posts that are left. */
function seedBranches(store: Store): void {
  const owner = idOf('ada');
  const folders: { roomId: number; folderId: number }[] = [];
  fill(store.rooms, SIZE.rooms, (number) => {
    const first = number * BRANCH_SIZE;
    // Takes 40 ids in a row and wraps round at 5,000. Room 100 starts from 4,000 and gets the ids
    // 4001 to 4040; room 125 starts from 5,000, which wraps to 0, and gets 1 to 40. The owner is
    // added to the set separately, so a room has 40 or 41 members.
    const memberIds = range(BRANCH_SIZE).map((index) => ((first + index) % SIZE.members) + 1);
    const { id: roomId } = store.rooms.add(
      newRoom({
        name: `Branch ${number}`,
        memberIds: new Set([owner, ...memberIds]),
        ownerIds: new Set([owner]),
        subscriberIds: new Set([owner]),
      }),
    );
    const { id: folderId } = store.folders.add({
      roomId,
      name: 'News',
      formId: FORMS.discussion,
      subscriberIds: new Set([owner]),
    });
    folders.push({ roomId, folderId });
  });

  // Cloned, since building each from scratch is ten times slower.
  const template = newPost({ title: '', formId: FORMS.discussion, authorId: owner });
  // One form object is passed for all the posts below; only the outer level of each post is
  // created anew here.
  const form = { text: { name: 'text', value: '<p>As every week.</p>' } };
  // The posts are an hour apart and end now: number 100,000 gets the current time, and number
  // 99,999 is an hour old.
  const oldest = secondsNow() - SIZE.posts * HOUR;
  // The posts go round the new branch folders in turn, by the remainder of their number.
  fill(store.posts, SIZE.posts, (number) => {
    store.posts.add({
      ...template,
      ...folders[number % folders.length],
      title: `Report ${number}`,
      form,
      status: 'published',
      publishedAs: nextPublishedAs(store),
      createdTimestamp: oldest + number * HOUR,
    });
  });
  // Has to follow the loop above, so that `publishedPosts` has its final value when it is stored
  // for each member of each branch room.
  for (const { roomId } of folders) {
    for (const id of store.rooms.get(roomId)?.memberIds ?? []) {
      store.readUntil.set(roomId, id, store.publishedPosts);
    }
  }
}
