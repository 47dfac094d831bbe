/*
 * Sends GraphQL requests as different members to an in-process platform and compares what each of
 * them gets to see. Four of the tests start from the same private room, owned by Hanna with Jun as
 * a plain member, and some of them use Greta as the outsider. Records are put straight into the
 * store or published through a colleague, and are then read back by query or subscription. The
 * tests share one variable for the platform, which has to be refilled before each of them because
 * they change stored members, rooms and forms in place.
 */
import { beforeEach, expect, test } from 'vitest';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { newRoom } from '../store/rooms';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

/**
 * Looks the member up at the time of the call, so it follows the platform of the current test.
 * Tests assign to the record it returns, and later requests have to see that.
 */
const memberOf = (username: string) => platform.actor(username).member;

/** A private room that Hanna owns and Jun belongs to. */
function secretRoom() {
  const { store } = platform;
  const [hanna, jun] = [memberOf('hanna').id, memberOf('jun').id];
  const people = { memberIds: new Set([hanna, jun]), ownerIds: new Set([hanna]) };
  const room = store.rooms.add(newRoom({ name: 'Secret', isPrivate: true, ...people }));
  // The new folder borrows the form of a folder that is already there. That form can thus be asked
  // for by outsiders, and its list of folders leads to the private room.
  const { formId } = found(store.folders.all()[0], 'Folder');
  store.folders.add({ roomId: room.id, name: 'Plans', formId, subscriberIds: new Set() });
  return { room, form: found(store.forms.get(formId), 'Form') };
}

test('a private room is not reachable through a form or its owner', async () => {
  const { room, form } = secretRoom();
  // Gives three answers for one viewer: whether the room turns up through the form's folders,
  // among the rooms that Hanna administers, and in her home feed.
  const seenBy = async (username: string) => {
    const { folders } = await platform.request(
      username,
      `{ getForm(formId: ${form.id}, getFolders: true) { folders { room { id } } } }`,
    );
    const owner = await platform.request(
      username,
      `{ getMemberProfile(userId: ${memberOf('hanna').id}) { roomsIdsAdminOf homefeedRoomIds } }`,
    );
    // A folder in a hidden room is dropped from the list before its room is resolved, so those
    // left have a room whose id can be read.
    const viaForm = folders.map((folder: { room: { id: number } }) => folder.room.id);
    return [viaForm, owner.roomsIdsAdminOf, owner.homefeedRoomIds].map((ids) =>
      ids.includes(room.id),
    );
  };
  expect(await seenBy('jun')).toEqual([true, true, true]);
  expect(await seenBy('greta')).toEqual([false, false, false]);
});

test('old posts and notifications reveal nothing of a private room after leaving it', async () => {
  const { room } = secretRoom();
  const jun = memberOf('jun');
  // Jun is the author of this post, so the test also shows that authorship doesn't outlast
  // membership.
  const own = platform.colleague('jun').publishPost({ room: 'Secret', title: 'Mine' });
  const mentions = [{ user_id: jun.id, alias: jun.alias }];
  platform.colleague('hanna').publishPost({ room: 'Secret', title: 'Takeover', mentions });
  const inbox = () =>
    platform.request('jun', '{ getNotificationList(input: {}) { notificationList { title } } }');
  expect((await inbox()).notificationList).toContainEqual({ title: 'Takeover' });

  // Both subscriptions start while Jun still belongs to the room. His must fall silent through a
  // check made on delivery, as the one made on subscribing would let him pass.
  const heard = await platform.subscribe(
    'jun',
    `subscription { postCommentPublished(appId: 1, postId: ${own.id}) { id } }`,
  );
  const insider = await platform.subscribe(
    'hanna',
    `subscription { postCommentPublished(appId: 1, postId: ${own.id}) { id } }`,
  );
  // Takes Jun out of the set directly, without a leave mutation that could tidy up after him. His
  // old notification and post must be withheld when they are read.
  room.memberIds.delete(jun.id);
  const mailsBefore = platform.store.mails.length;
  platform.colleague('hanna').comment({ postId: own.id, body: 'At last' });
  await platform.request('hanna', `mutation { likePost(postId: ${own.id}) { id } }`);
  // Waits for Hanna's copy first. Checking Jun's empty list straight away would succeed even if
  // his event were merely late.
  await expect.poll(() => insider).toHaveLength(1);
  expect(heard).toEqual([]);
  expect(platform.store.mails).toHaveLength(mailsBefore);
  expect((await inbox()).notificationList).not.toContainEqual({ title: 'Takeover' });
  const reopened = platform.request('jun', `{ getPost(postId: ${own.id}) { id } }`);
  await expect(reopened).rejects.toThrow('not found');
});

test('values of owners-only fields reach only the owners', async () => {
  const { form } = secretRoom();
  const text = found(
    form.fields.find(({ name }) => name === 'text'),
    'Field',
  );
  // Leaves the form with a single field, a copy of its text field that is now for owners only.
  // This has to precede the post that fills it.
  form.fields = [{ ...text, security: 'owners_only' }];
  const { id } = platform.colleague('hanna').publishPost({ room: 'Secret', text: 'Salaries' });
  const valuesFor = async (username: string) =>
    (await platform.request(username, `{ getPost(postId: ${id}) { content { form } } }`)).content;
  expect((await valuesFor('hanna')).form).toContain('Salaries');
  // Jun still receives the post and its form content; it is just the protected value that is
  // missing.
  expect((await valuesFor('jun')).form).not.toContain('Salaries');
});

test('addresses and badges hidden from a profile reach only the member and administrators', async () => {
  const jun = memberOf('jun');
  jun.emails = jun.emails.map((email) => ({ ...email, showInProfile: false }));
  // Jun needs a badge here, since an empty list would count as hidden for every viewer, himself
  // included.
  jun.badges = [{ id: 1, badgeId: 1, showInProfile: false, deleted: false }];
  const seenBy = async (username: string) => {
    const query = `{ getMemberProfile(userId: ${jun.id}) { email emails { id } badges { id } } }`;
    const { email, emails, badges } = await platform.request(username, query);
    // The single address is a string and the other two are lists, but length works for all three.
    // A hidden address must therefore come back empty, not null.
    return [email, emails, badges].map(({ length }) => length > 0);
  };
  expect(await seenBy('jun')).toEqual([true, true, true]);
  expect(await seenBy('ada')).toEqual([true, true, true]);
  expect(await seenBy('greta')).toEqual([false, false, false]);
});

test('a file is visible only to its uploader until it is part of a visible post', async () => {
  secretRoom();
  const sample = found(platform.store.attachments.get(1), 'Attachment');
  // Clearing the copied id lets the store give the file one of its own, and the new owner is the
  // uploader the test is about.
  const { id } = platform.store.attachments.add({
    ...sample,
    id: undefined,
    ownerId: memberOf('hanna').id,
  });
  const get = (username: string) =>
    platform.request(username, `{ getAttachment(attachmentId: ${id}) { id } }`);
  await expect(get('hanna')).resolves.toEqual({ id });
  await expect(get('jun')).rejects.toThrow('not found');

  const post = platform.colleague('hanna').publishPost({ room: 'Secret' });
  // The file hangs on the comment, not on the post, so Jun's access has to be derived by way of
  // the comment.
  platform.colleague('hanna').comment({ postId: post.id, body: '', attachmentIds: [id] });
  await expect(get('jun')).resolves.toEqual({ id });
  await expect(get('greta')).rejects.toThrow('not found');
});

test('a file in a profile is visible to whoever may read its field', async () => {
  const { store, request } = platform;
  const sample = found(store.attachments.get(1), 'Attachment');
  const { id } = store.attachments.add({ ...sample, id: undefined, ownerId: memberOf('jun').id });
  await request(
    'jun',
    `mutation {
      updateUserProfile(input: { userId: 4, customFormFields: { certificates: [{ id: ${id} }] } }) { id }
    }`,
  );
  const get = () => request('greta', `{ getAttachment(attachmentId: ${id}) { id } }`);
  await expect(get()).resolves.toEqual({ id });

  const field = store.forms.get(1)?.fields.find(({ name }) => name === 'certificates');
  // Changes the stored field itself. Neither the file nor Jun's profile is touched, so the refusal
  // that follows shows that access depends on the field's current setting.
  found(field, 'Field').security = 'owners_only';
  await expect(get()).rejects.toThrow('not found');
});
