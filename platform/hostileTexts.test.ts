import { expect, test } from 'vitest';
import { readManagedStart } from './graphql/managedProtocol';
import { inProcess } from './inProcess';
import { isEmailAddress } from './mail';
import { plainText } from './plainText';
import { choicesIn } from './search/parseSearch';

const many = (text: string) => text.repeat(300_000);

const searchFor = (searchValue: string) =>
  inProcess().request(
    'jun',
    'query Q($input: SearchResultsInput) { getSearchResults(input: $input) { cursor { page } } }',
    { input: { searchValue } },
  );

/** The progress of everybody in a room. Empty filters match all of them. */
const learnersWith = (fieldFilters: object) =>
  inProcess().request(
    'ada',
    `query Q($input: RoomTrainingInput!) {
      getRoomTrainingPaginated(input: $input) { cursor { page } } }`,
    { input: { roomId: 1, fieldFilters } },
  );

/** A second here, but minutes if the time grows with the square of the text, or with every record. */
test.each<[string, () => unknown, unknown]>([
  ['tags that never end', () => plainText(`a <b>tag</b>${many('<')}`).length, 300_005],
  ['an address of dots', () => isEmailAddress(`a@${many('.')}@`), false],
  ['choices far apart', () => choicesIn(`a${many(' ')}b||c`).length, 2],
  [
    'an empty operation',
    () => readManagedStart({ data: `{"query":"${many('\\n')}"}` }).headers,
    {},
  ],
  ['a search in many rooms', () => searchFor(`adv_loops=${many('1,')}`), { cursor: { page: 1 } }],
  ['learners with many filters', () => learnersWith(many(' ').split('')), { cursor: { page: 1 } }],
  ['a search for many words', () => searchFor(`q=${many('a+')}`), { cursor: { page: 1 } }],
])('nobody waits for %s', async (_, read, expected) => {
  expect(await read()).toEqual(expected);
});
