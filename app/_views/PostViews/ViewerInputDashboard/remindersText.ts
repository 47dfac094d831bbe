import { dayjs } from 'app/_helpers/dayjs';

const inWords = (minutes: number) => dayjs(0).locale('en').add(minutes, 'minute').from(0, true);

/** Describes an event's reminders, given in minutes before its start. -1 is an unused slot. */
export function remindersText(reminders?: readonly (number | string | null)[] | null): string {
  const times = (reminders ?? [])
    .map((minutes) => Number(minutes ?? -1))
    .filter((minutes) => minutes >= 0)
    .map(inWords);
  const last = times.pop();
  if (!last) return '';
  const list = times.length ? `${times.join(',')} and ${last}` : last;
  return `Reminders will be sent to attendees ${list} before the event`;
}
