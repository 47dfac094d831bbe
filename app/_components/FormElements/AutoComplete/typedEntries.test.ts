import {
  getSearchHashtagEntity,
  getSearchUserEntity,
} from 'app/vantor/hooks/search/searchEntities';
import { expect, test } from 'vitest';
import { type FreeText, typedEntries } from './typedEntries';

const tea = getSearchHashtagEntity({ tag: 'tea' });
const ada = getSearchUserEntity({ id: 1, displayName: 'Ada', alias: 'ada' });

test.each<[string, FreeText, string, string, string]>([
  ['free text', 'any', 'mint, hot', 'user-1,unknown-mint, hot', ''],
  ['the name of an option', 'any', 'tea', 'user-1,hashtag-tea', ''],
  ['nothing but spaces', 'any', ' ', 'user-1', ' '],
  ['an address', 'addresses', ' a@x.example ', 'user-1,unknown-a@x.example', ''],
  ['half a name', 'addresses', 'Jun H', 'user-1', 'Jun H'],
  [
    'addresses and a name',
    'addresses',
    'a@x.example; Jun, b@x.example',
    'user-1,unknown-a@x.example,unknown-b@x.example',
    'Jun',
  ],
  ['a search', 'none', 'a@x.example', 'user-1', 'a@x.example'],
])('%s', (_, accepts, text, ids, rest) => {
  const typed = typedEntries({ text, accepts, value: [ada], options: [tea, ada] });
  expect([typed.entries.map(({ id }) => id).join(), typed.rest]).toEqual([ids, rest]);
});
