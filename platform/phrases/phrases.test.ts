import { expect, test } from 'vitest';
import { combine } from './combine';
import { de } from './de';
import { en } from './en';

const placeholders = (phrases: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(phrases).map(([id, phrase]) => [id, (phrase.match(/%\{\w+\}/g) ?? []).sort()]),
  );

test('translations have the ids and the placeholders of the English phrases', () => {
  expect(placeholders(de)).toEqual(placeholders(en));
});

test('an id in two phrase files is an error', () => {
  expect(() => combine({ yes: 'Yes', no: 'No' }, { no: 'Nope' })).toThrow('twice: no');
});
