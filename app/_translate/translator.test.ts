import { en } from 'lib/phrases/en';
import { en as serverPhrases } from 'platform/phrases/en';
import { expect, test } from 'vitest';
import { serverPhraseId } from './PhraseId';
import { createTranslator, type TranslateOptions } from './translator';

const phrases = {
  greeting: 'Hello %{name}, %{name}!',
  smart_count_members: '%{smart_count} member |||| %{smart_count} members',
  smart_files: '%{smart_count} plik |||| %{smart_count} pliki |||| %{smart_count} plików',
};
const ownPhrases = { greeting: 'Unused', tea: 'Tea for %{name}' };

test.each<[locale: string, id: string, options: TranslateOptions | undefined, text: string]>([
  ['en-US', 'greeting', { name: '$& Ada' }, 'Hello $& Ada, $& Ada!'],
  ['en-US', 'greeting', {}, 'Hello %{name}, %{name}!'],
  ['en-US', 'greeting', { _: 'unused', name: 0 }, 'Hello 0, 0!'],
  ['en-US', 'smart_count_members', { smart_count: 1 }, '1 member'],
  ['en-US', 'smart_count_members', { smart_count: 5 }, '5 members'],
  ['default', 'smart_count_members', { smart_count: 0 }, '0 members'],
  ['no locale', 'smart_count_members', { smart_count: 1 }, '1 member'],
  ['fr-FR', 'smart_count_members', { smart_count: 0 }, '0 member'],
  ['pl-PL', 'smart_files', { smart_count: 1 }, '1 plik'],
  ['pl-PL', 'smart_files', { smart_count: 3 }, '3 pliki'],
  ['pl-PL', 'smart_files', { smart_count: 12 }, '12 plików'],
  ['en-US', 'unknown', { _: 'For %{name}', name: 'Ada' }, 'For Ada'],
  ['en-US', 'unknown', { _: '' }, ''],
  ['en-US', 'not_sent', undefined, 'not sent'],
  ['en-US', 'tea', { _: 'Coffee' }, 'Coffee'],
  ['de-DE', 'tea', { _: 'Coffee', name: 'Ada' }, 'Tea for Ada'],
  ['de-DE', 'unknown', { _: 'Coffee' }, 'Coffee'],
  ['en-US', 'tea', { _: '', name: 'Ada' }, 'Tea for Ada'],
  ['en-US', 'tea', { name: 'Ada' }, 'Tea for Ada'],
])('%s: %s with %o is "%s"', (locale, id, options, text) => {
  expect(createTranslator(phrases, ownPhrases, locale)(serverPhraseId(id), options)).toBe(text);
});

test('what servers word too has the same text of our own', () => {
  const shared = Object.keys(en).filter((id) => id in serverPhrases);
  const wordings = (phrases: Record<string, string>) => shared.map((id) => `${id}: ${phrases[id]}`);
  expect(wordings(en)).toEqual(wordings(serverPhrases));
});
