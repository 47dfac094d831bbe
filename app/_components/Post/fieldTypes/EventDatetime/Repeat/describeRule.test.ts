/*
 * Checks the one-line text of repeat rules in English and German. Each rule is described for the
 * same event day, because that day decides which rules count as presets and get the shorter
 * "Repeats ..." wording. Both tests hand `describeRule` a translator, and the German one also
 * switches the page's locale.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { inEnglish } from 'app/_translate/inEnglish';
import { createTranslator } from 'app/_translate/translator';
import { setPageLocale } from 'lib/phrases';
import { de } from 'lib/phrases/de';
import { expect, test } from 'vitest';
import { describeRule } from './describeRule';
import type { RecurringRule } from './RecurringRule';

/**
 * On this day 'WE' is the weekly preset, so the same rule with 'TH' gets the custom wording.
 * Monday to Friday is a preset on any day.
 */
const wednesday = dayjs('2024-06-05');

test.each<[RecurringRule | 'none', string]>([
  ['none', ''],
  [{ interval: 1 }, ''],
  [
    { repeat: 'daily', interval: 1, until: '2025-07-05', count: null },
    'Repeats daily; Run until: 2025-07-05;',
  ],
  [{ repeat: 'weekly', interval: 1, weekDays: 'WE' }, 'Repeats weekly on Wednesday;'],
  [{ day: '5', repeat: 'monthly', interval: 1 }, 'Repeats monthly on 5 day of month;'],
  [{ day: '5', month: 'June', repeat: 'yearly', interval: 1 }, 'Repeats yearly on June 5th;'],
  [
    { repeat: 'weekly', interval: 1, weekDays: 'MO,TU,WE,TH,FR', count: '1' },
    'Repeats every weekday (Monday to Friday); Run until it reaches 1 occurrence;',
  ],
  [
    { repeat: 'weekly', interval: 1, weekDays: 'TH', until: '2025-09-03' },
    'Recurring Weekly; Repeat every 1 week on TH; Run until: 2025-09-03;',
  ],
  [
    { repeat: 'weekly', interval: '2', weekDays: 'MO,FR', count: 13, until: null },
    'Recurring Weekly; Repeat every 2 weeks on MO,FR; Run until it reaches 13 occurrences;',
  ],
  [{ repeat: 'monthly', interval: 1, day: 31 }, 'Recurring Monthly; Repeat every 1 month on 31st;'],
  [
    { repeat: 'yearly', interval: 2, month: 'January', day: 12 },
    'Recurring Yearly; Repeat every 2 years on January 12th;',
  ],
])('%j reads "%s"', (rule, text) => {
  expect(describeRule(rule, wednesday, inEnglish)).toBe(text);
});

test('other languages name the days themselves', () => {
  // The translator alone isn't enough: `isEnglish` and `formatDate` get no translator, and they
  // decide on "Mo, So" and 05.07.2025.
  setPageLocale('de-DE');
  const german = createTranslator({}, de, 'de-DE');
  const rules: RecurringRule[] = [
    { repeat: 'weekly', interval: 1, weekDays: 'WE', until: '2025-07-05' },
    { repeat: 'weekly', interval: 2, weekDays: 'MO,SU', count: 1 },
    { repeat: 'monthly', interval: 1, day: 31 },
    { repeat: 'yearly', interval: 2, month: 'March', day: 12 },
  ];
  // The first rule is still found as a preset, since its end is left out of the comparison. For
  // day 31, `ordinal` returns the bare number and the phrase adds the full stop.
  expect(rules.map((rule) => describeRule(rule, wednesday, german))).toEqual([
    'Wiederholt sich wöchentlich am Mittwoch bis 05.07.2025',
    'Alle 2 Wochen am Mo, So, 1 Termin',
    'Jeden Monat am 31.',
    'Alle 2 Jahre am 12. März',
  ]);
});
