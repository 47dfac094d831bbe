import { getSearchUserEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test } from 'vitest';
import { pastedEntries, withFound } from './pastedEntries';

const jun = getSearchUserEntity({ id: 4, displayName: 'Jun Hoshino', alias: 'jun' });
const ada = getSearchUserEntity({ id: 1, displayName: 'Ada Okonkwo', alias: 'ada' });

const paste = (text: string, limit = 100) => {
  const { entries, isTruncated } = pastedEntries({
    text,
    value: [ada],
    options: [jun, ada],
    limit,
  });
  return [entries.map(({ id }) => id).join(), isTruncated];
};

test.each([
  ['any separator', 'x,y\r\nz?,JUN', 'user-1,unknown-x,unknown-y,unknown-z,user-4'],
  ['an already selected member, under any name', 'ADA,1,Ada Okonkwo', 'user-1'],
  ['one member by two names', 'jun,Jun Hoshino', 'user-1,user-4'],
  ['addresses as mail programs list them', 'a@x.y; b@x.y', 'user-1,unknown-a@x.y,unknown-b@x.y'],
  ['a space is part of a name', ' jun', 'user-1,unknown- jun'],
])('%s', (_, text, ids) => {
  expect(paste(text)).toEqual([ids, false]);
});

test('a list over the limit is truncated, keeping the existing selection', () => {
  expect(paste('x,y', 2)).toEqual(['user-1,unknown-x', true]);
  const value = [ada, jun];
  expect(pastedEntries({ text: 'x', value, options: [], limit: 1 }).entries).toEqual(value);
});

test('what is found for pasted texts takes their places, once', () => {
  const { entries, unmatched } = pastedEntries({
    text: 'Jun,Nobody,ada,jun@x.example',
    value: [ada],
    options: [],
    limit: 100,
  });
  const found = new Map(
    unmatched.map(({ id, label }) => [id, /jun/i.test(label) ? jun : undefined]),
  );
  expect(withFound(entries, found)?.map(({ label }) => label)).toEqual([
    ada.label,
    jun.label,
    'Nobody',
  ]);
  expect(withFound([ada], found)).toBeUndefined();
});
