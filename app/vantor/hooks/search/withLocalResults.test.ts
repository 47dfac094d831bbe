import { expect, test } from 'vitest';
import { getSearchUserEntity } from './searchEntities';
import { withLocalResults } from './withLocalResults';

const few = ['Jan', 'Anna'];
const fullPage = [...few, ...Array.from({ length: 18 }, () => 'Bo')];

test.each([
  ['a short first response answers later texts', few, ['', 'AN'], [''], few],
  ['a full page may be incomplete', fullPage, ['', 'an'], ['', 'an'], few],
  ['no local match asks the server', few, ['', 'x'], ['', 'x'], []],
  ['image URLs do not match', few, ['', 'ava'], ['', 'ava'], []],
  ['results for another text are not used', few, ['j', 'an'], ['j', 'an'], few],
  ['an empty response is not kept', [], ['', ''], ['', ''], []],
])('%s', async (_, names, texts, requests, labels) => {
  const asked: string[] = [];
  const search = withLocalResults(async (text) => {
    asked.push(text);
    return names
      .filter((name) => name.toLowerCase().includes(text))
      .map((displayName, id) => getSearchUserEntity({ id, displayName, avatarSrc: '/avatar.png' }));
  });
  let found: { label: string }[] = [];
  for (const text of texts) found = await search(text);
  expect([asked, found.map(({ label }) => label)]).toEqual([requests, labels]);
});
