import { dayjs } from 'app/_helpers/dayjs';
import { formatDate, isEnglish } from 'app/_helpers/localDate';
import type { PhraseId } from 'app/_translate';
import type { NewsletterSettings } from 'app/vantor/hooks/newsletters/Newsletter';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

type Labels = Record<string, PhraseId>;

export const NEWSLETTER_FREQUENCY_LABELS: Labels = {
  daily: 'newsletter_daily',
  weekly: 'newsletter_weekly',
  monthly: 'newsletter_monthly',
};

export const NEWSLETTER_DAY_LABELS: Labels = {
  MO: 'newsletter_monday',
  TU: 'newsletter_tuesday',
  WE: 'newsletter_wednesday',
  TH: 'newsletter_thursday',
  FR: 'newsletter_friday',
  SA: 'newsletter_saturday',
  SU: 'newsletter_sunday',
};

const QUARTER_HOUR = 15;
const TIME_FORMAT = 'hh:mm A';
/** The server reads times and days in English, whatever the app's language. */
const LOCALE = 'en';

export const formatTime = (date: Date) => dayjs(date).locale(LOCALE).format(TIME_FORMAT);

/** Today at a stored time. */
export const todayAt = (time: string) => dayjs(time, TIME_FORMAT, LOCALE).toDate();

/** A stored time for people to read. */
export function timeInWords(time: string) {
  const date = dayjs(todayAt(time));
  return isEnglish() || !date.isValid() ? time : formatDate(date, TIME_FORMAT);
}

/** Weekly on today's weekday, at the current quarter hour. */
export function getDefaultTimeSettings(): NewsletterSettings {
  const now = dayjs().locale(LOCALE);
  return {
    time: now.subtract(now.minute() % QUARTER_HOUR, 'minute').format(TIME_FORMAT),
    timeZone: dayjs.tz.guess(),
    dayOfWeek: now.format('dd').toUpperCase(),
    frequency: 'weekly',
  };
}
