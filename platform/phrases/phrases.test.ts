/*
 * Checks that the phrase tables agree and that refusals reach a member in their own language. The
 * first two tests work on plain objects. The last one sends requests to an in-process platform as
 * one member, whose language it changes on the way, so the order of its steps matters.
 */
import { expect, test } from 'vitest';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { membersOfGroup } from '../store/groups';
import { combine } from './combine';
import { de } from './de';
import { en } from './en';

/**
 * Sorted, because a translation may need another word order. Repeats still count, and a phrase
 * without placeholders keeps its id with an empty list, so a missing id shows up as well.
 */
const placeholders = (phrases: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(phrases).map(([id, phrase]) => [id, (phrase.match(/%\{\w+\}/g) ?? []).sort()]),
  );

test('translations have the ids and the placeholders of the English phrases', () => {
  expect(placeholders(de)).toEqual(placeholders(en));
});

test('an id in two phrase files is an error', () => {
  expect(() => combine({ yes: 'Yes', no: 'No' }, { no: 'Nope' })).toThrow('twice: no');
});

test('a refusal is in the language of the member', async () => {
  const { request, store } = inProcess();
  // A function, because the same request is sent before and after the language changes. The blank
  // name is what gets refused.
  const create = () => request('ada', 'mutation { createDataSet(name: " ") { id } }');
  await expect(create()).rejects.toThrow('A data set needs a name');
  await request('ada', 'mutation { setLanguage(code: "de-DE") }');
  await expect(create()).rejects.toThrow('Ein Datensatz braucht einen Namen');
  const remove = `mutation ($input: RemoveMemberFromRoomInput!) {
    removeMemberFromRoom(input: $input) { id }
  }`;
  // The group must give a role in some room, as the refusal below is about a role held through a
  // group.
  const group = found(
    store.groups.find(({ roomRoles }) => roomRoles.size > 0),
    'Group',
  );
  const [roomId] = group.roomRoles.keys();
  const [member] = membersOfGroup(store, group);
  const input = { roomId, userId: member?.id };
  // Only the middle of the sentence is compared, since the names of the member and the group
  // surround it.
  await expect(request('ada', remove, { input })).rejects.toThrow(
    'hat diese Rolle durch die Gruppe',
  );
});
