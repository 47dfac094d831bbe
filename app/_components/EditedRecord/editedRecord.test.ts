/*
 * Checks that edits read back from storage are matched against the kinds of the stored fields
 * before they are resumed.
 */
import { fitting } from 'app/_helpers/unsavedWork/fitting';
import { expect, test } from 'vitest';
import { kindsOf, resume } from './editedRecord';

/**
 * As kinds this becomes { name: 'Bees', members: [], icon: null, meta: {} }. A kept `members` of
 * 'x' doesn't fit the list, so [4] stays.
 */
const stored = { name: 'Bees', members: [4], icon: null, meta: { since: 2020 } };

test.each<[string, unknown, object]>([
  [
    'edits on an older version',
    { base: { name: 'Be' }, edited: { name: 'Ants' } },
    { name: 'Ants' },
  ],
  ['a choice of nothing', { base: stored, edited: { ...stored, meta: null } }, { meta: null }],
  ['values of other types', { base: {}, edited: { name: 7, members: 'x', meta: [] } }, {}],
  ['no text or list', { base: stored, edited: { name: null, members: null } }, {}],
])('goes on with %s', (_, kept, changes) => {
  const edits = fitting(kept, kindsOf(stored));
  expect(edits && resume(edits, stored).edited).toEqual({ ...stored, ...changes });
});

test.each([null, 5, 'x', [], {}, { base: 1, edited: 'abc' }, { edited: { name: 'x' } }])(
  'ignores %j',
  (kept) => expect(fitting(kept, kindsOf(stored))).toBeUndefined(),
);
