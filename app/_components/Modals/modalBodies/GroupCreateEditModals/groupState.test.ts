/*
 * Checks the conversion between a stored group, the dialog's state and the saved input, and the
 * conditions for saving. The later tests run the rules through hasConflict and mergeEdits, to show
 * that two people's changes combine rule by rule. The fixtures hold only the fields each case
 * needs.
 */
import { hasConflict, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import { GroupType } from 'app/types';
import type { Group } from 'app/vantor/hooks/groups/query/Group';
import { expect, test } from 'vitest';
import { groupInputOf, groupStateOf, maySave, rules } from './groupState';

/**
 * The cast allows a partial group. Its id of 7 makes it an existing one, so groupInputOf leaves
 * isOUGroup out.
 */
const group = (settings: Partial<Group>) => ({ id: 7, name: 'Ferry crew', ...settings }) as Group;

// Each row has a title, the stored settings and what the save must send besides name and type. The
// list ['Harbour', 'Pier'] comes back as 'Harbour', and an empty list as an empty text, through
// the default in groupStateOf.
test.each([
  ['a local group', { type: GroupType.local }, {}],
  [
    'a sync group, whose kind of directory group is unknown',
    { type: GroupType.sync, syncSetting: { syncSettingId: 2, groupDN: 'cn=crew' } },
    { sync: { syncSettingId: 2, groupDN: 'cn=crew' } },
  ],
  [
    'an attribute group, with the first value of each rule',
    {
      type: GroupType.userAttributes,
      userAttributes: [
        { name: 'location', value: ['Harbour', 'Pier'] },
        { name: 'event', value: ['42'] },
        { name: '', value: [] },
      ],
    },
    {
      userAttributes: [
        { name: 'location', value: 'Harbour' },
        { name: 'event', value: '42' },
        { name: '', value: '' },
      ],
    },
  ],
])('an unedited save keeps %s', (_, settings, sent) => {
  const input = groupInputOf(groupStateOf(group(settings)));
  expect(input).toEqual({ name: 'Ferry crew', type: settings.type, ...sent });
});

test('a new sync group sends which kind of directory group it mirrors', () => {
  // A new state starts with the kind "ou", so it sends isOUGroup true until "security" is set.
  const state = { ...groupStateOf(), type: GroupType.sync, externalIdentifier: 'cn=crew' };
  expect(groupInputOf({ ...state, syncGroupType: 'security' }).sync?.isOUGroup).toBe(false);
  expect(groupInputOf(state).sync).toEqual({
    groupDN: 'cn=crew',
    syncSettingId: 0,
    isOUGroup: true,
  });
});

// Each change is laid over a new local group named "Crew". Only the first rule counts for an
// attribute group: a blank first value blocks the save, a blank second rule does not.
test.each([
  [{ name: '' }, false],
  [{}, true],
  [{ type: GroupType.sync }, false],
  [{ type: GroupType.sync, externalIdentifier: 'cn=crew' }, true],
  [{ type: GroupType.userAttributes }, false],
  [
    {
      type: GroupType.userAttributes,
      userAttributes: rules.stored([{ name: 'location', value: '' }]),
    },
    false,
  ],
  [
    {
      type: GroupType.userAttributes,
      userAttributes: rules.stored([
        { name: 'location', value: 'Pier' },
        { name: '', value: '' },
      ]),
    },
    true,
  ],
])('with %o saving is possible: %s', (change, expected) => {
  expect(maySave({ ...groupStateOf(), name: 'Crew', ...change })).toBe(expected);
});

/**
 * Builds the state of a stored attribute group from pairs of rule name and value.
 */
const withRules = (stored: Record<string, string>) =>
  groupStateOf(
    group({
      type: GroupType.userAttributes,
      userAttributes: Object.entries(stored).map(([name, value]) => ({ name, value: [value] })),
    }),
  );

// The starting rule is location "Pier", and this side changes it to "Quay". If the other side only
// adds company, nothing clashes. If it also changes location to "Depot", both have changed the
// same rule, which is a conflict.
test.each([
  ['different rules', { company: 'Ferry', location: 'Pier' }, false],
  ['the same rule', { company: 'Ferry', location: 'Depot' }, true],
])('two administrators change %s', (_, theirs, isContested) => {
  const base = withRules({ location: 'Pier' });
  const [rule] = base.userAttributes;
  // Changes the value by the rule's key and leaves its name alone, so it remains the location
  // rule.
  const userAttributes = rules.updated(base.userAttributes, rule?.key ?? '', { value: 'Quay' });
  const [edited, stored] = [{ ...base, userAttributes }, withRules(theirs)];
  expect(hasConflict(base, edited, stored)).toBe(isContested);
  // The merge is checked in the contested case as well: this side's "Quay" wins over "Depot", and
  // the other side's company rule is kept.
  const merged = groupInputOf(mergeEdits(base, edited, stored)).userAttributes ?? [];
  // Turning the rules into an object leaves their order out of the comparison.
  expect(Object.fromEntries(merged.map(({ name, value }) => [name, value]))).toEqual({
    location: 'Quay',
    company: 'Ferry',
  });
});
