import { dayjs } from 'app/_helpers/dayjs';
import { isEnglish, pageLanguage } from 'app/_helpers/localDate';
import type { TranslateFunction } from 'app/_translate/translator';

const inEnglish = (minutes: number) => dayjs(0).locale('en').add(minutes, 'minute').from(0, true);

/** "15 minutes,an hour and a day". */
function listInEnglish(reminders: number[]) {
  const times = reminders.map(inEnglish);
  const last = times.pop();
  return times.length ? `${times.join(',')} and ${last}` : last;
}

const UNITS = [
  ['day', 24 * 60],
  ['hour', 60],
  ['minute', 1],
] as const;

/** "2 Stunden" in German. */
function inPageLanguage(minutes: number) {
  const [unit, length] = UNITS.find(([, length]) => minutes && minutes % length === 0) ?? [
    'minute',
    1,
  ];
  const format = new Intl.NumberFormat(pageLanguage(), {
    style: 'unit',
    unit,
    unitDisplay: 'long',
  });
  return format.format(minutes / length);
}

/** Describes an event's reminders, given in minutes before its start. -1 is an unused slot. */
export function remindersText(
  reminders: readonly (number | string | null)[] | null | undefined,
  translate: TranslateFunction,
): string {
  const chosen = (reminders ?? [])
    .map((minutes) => Number(minutes ?? -1))
    .filter((minutes) => minutes >= 0);
  if (!chosen.length) return '';
  const times = isEnglish()
    ? listInEnglish(chosen)
    : new Intl.ListFormat(pageLanguage()).format(chosen.map(inPageLanguage));
  return translate('answers_reminders', { times });
}
