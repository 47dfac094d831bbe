// @vitest-environment node
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { de } from './de';
import { en } from './en';

const USE = /<Translate\s+id=("\w+"|\{[^}]+)|useTranslate\(\{\s*id:[^,}]+/g;

/** Ids used in `<Translate id="x"` and `useTranslate({ id: 'x'`, including conditional ones. */
function usedIds(): string[] {
  return ['app', 'lib'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((path) => /\.tsx?$/.test(path) && !/\.test\./.test(path))
      .map((path) => readFileSync(`${folder}/${path}`, 'utf8'))
      .flatMap((source) => source.match(USE) ?? [])
      .flatMap((use) => [...use.matchAll(/['"](\w+)['"]/g)].map(([, id = '']) => id)),
  );
}

const placeholders = (phrase = '') => (phrase.match(/%\{\w+\}/g) ?? []).sort();

test('every id that the client uses has a phrase', () => {
  const ids = usedIds();
  expect(ids).not.toHaveLength(0);
  expect(ids.filter((id) => !(id in en))).toEqual([]);
});

test('translations have the ids and the placeholders of the English phrases', () => {
  const english: Record<string, string> = en;
  const wrong = Object.entries(de).filter(
    ([id, phrase]) =>
      placeholders(phrase).join() !== placeholders(english[id]).join() || !english[id],
  );
  expect(wrong).toEqual([]);
});
