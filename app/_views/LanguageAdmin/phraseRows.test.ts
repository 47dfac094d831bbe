import type { Language } from 'app/vantor/hooks/settings/query/useAvailableLanguages';
import { expect, test } from 'vitest';
import { findPhrases, languageColumns, languageIdOf, phraseRows } from './phraseRows';

const language = (id: number, languageMap: Language['languageMap']): Language => ({
  id,
  language: `No. ${id}`,
  code: 'xx',
  region: 'YY',
  languageMap,
});
const defaults = { log_in: 'Sign in', log_out: 'Sign out' };
const english = language(1, { log_in: 'Enter', log_out: 'Leave' });
const partial = language(12, { log_in: 'Entrer' });

test('a language has a column as long as some phrase has a text in all of them', () => {
  const rows = phraseRows(defaults, [english, partial]);
  const columns = languageColumns(rows, [english, partial]);
  expect(columns.map(({ headerName }) => headerName)).toEqual([
    "1: 'No. 1' xx-YY",
    "12: 'No. 12' xx-YY",
  ]);
  const [, field = ''] = columns.map((column) => column.field);
  expect(languageIdOf(field)).toBe(12);
  expect(rows.map((row) => row[field])).toEqual(['Entrer', undefined]);
  expect(
    languageColumns(phraseRows(defaults, [english, language(3, null)]), [
      english,
      language(3, null),
    ]),
  ).toEqual([]);
});

test.each([
  ['LOG IN', ['log_in']],
  ['leave', ['log_out']],
  ['sign', ['log_in', 'log_out']],
  ['', ['log_in', 'log_out']],
])('searching for "%s" finds %j', (text, ids) => {
  const found = findPhrases(phraseRows(defaults, [english]), text);
  expect(found.map(({ id }) => id)).toEqual(ids);
});
