import { expect, it } from 'vitest';
import { draftOf, ofKind, withSettings } from './syncDraft';

const settings = { ad_host: 'a.example', password: 'secret', unknownToUs: [1] };
const stored = { id: 1, type: 'ldap', authServerId: 2, typeSpecificProps: settings };
const draft = draftOf(stored);

it.each([
  ['unedited, it is what was stored', draft, { type: 'ldap', authServerId: 2, settings }],
  ['a new one is empty', draftOf(), { type: '', authServerId: null, settings: {} }],
  ['missing settings stay null', draftOf({ typeSpecificProps: null }), { settings: null }],
  [
    'an edit keeps the other settings',
    withSettings(draft, { ad_host: 'b.example' }),
    { settings: { ...settings, ad_host: 'b.example' } },
  ],
  [
    'another kind starts without settings',
    ofKind(draft, 'Azure'),
    { type: 'Azure', authServerId: 2, settings: {} },
  ],
])('%s', (_, actual, expected) => {
  expect(actual).toMatchObject(expected);
  if ('settings' in expected) expect(actual.settings).toEqual(expected.settings);
});
