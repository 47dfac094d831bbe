import { inEnglish } from 'app/_translate/inEnglish';
import { createTranslator } from 'app/_translate/translator';
import { setPageLocale } from 'lib/phrases';
import { de } from 'lib/phrases/de';
import { expect, test } from 'vitest';
import { remindersText } from './remindersText';

test.each([
  [[0], 'a few seconds'],
  [[-1, '120'], '2 hours'],
  [[1440, 60, 15], 'a day,an hour and 15 minutes'],
  [[-1], ''],
  [undefined, ''],
])('reminders %j', (reminders, list) => {
  expect(remindersText(reminders, inEnglish)).toBe(
    list && `Reminders will be sent to attendees ${list} before the event`,
  );
});

test('reminders in German', () => {
  setPageLocale('de-DE');
  const text = remindersText([1440, 180, 15], createTranslator({}, de, 'de-DE'));
  expect(text).toBe('Teilnehmende werden 1 Tag, 3 Stunden und 15 Minuten vor dem Termin erinnert');
});
