import { RRuleTemporal } from 'rrule-temporal';
import { badInput } from '../guards';
import { zoned } from '../posts/occurrences';
import type { NewsletterSettings } from '../store/newsletters';

const MS = 1000;

/** A monthly newsletter goes out on the first such weekday. */
const RULES: Record<string, (day: string) => string> = {
  daily: () => 'FREQ=DAILY',
  weekly: (day) => `FREQ=WEEKLY;BYDAY=${day}`,
  monthly: (day) => `FREQ=MONTHLY;BYDAY=1${day}`,
};

/** When a newsletter is next due after a time, in Unix seconds. Throws for an invalid schedule. */
export function nextSending(settings: NewsletterSettings, after: number): number {
  const { time, timeZone, dayOfWeek, frequency } = settings;
  const [, hour, minute, half] = /^(0[1-9]|1[0-2]):([0-5]\d) ([AP]M)$/.exec(time) ?? [];
  const rule = Object.hasOwn(RULES, frequency) && RULES[frequency]?.(dayOfWeek);
  const isDay = /^(MO|TU|WE|TH|FR|SA|SU)$/.test(dayOfWeek);
  try {
    if (!hour || !minute || !rule || !isDay) throw new Error('Malformed settings');
    const byTime = `BYHOUR=${(Number(hour) % 12) + (half === 'PM' ? 12 : 0)};BYMINUTE=${Number(minute)}`;
    const next = new RRuleTemporal({
      rruleString: `${rule};${byTime};BYSECOND=0`,
      dtstart: zoned(after, { creator_timezone: timeZone }),
    }).next(new Date(after * MS));
    if (!next) throw new Error('No such day');
    return next.epochMilliseconds / MS;
  } catch {
    throw badInput('This schedule is not valid');
  }
}
