import { dayjs } from 'app/_helpers/dayjs';
import { isEnglish, pageLanguage } from 'app/_helpers/localDate';
import type { Dayjs } from 'dayjs';
import { type DateValue, toDayjs } from './days';

/** The value format of a time input. */
const TIME_VALUE = 'HH:mm';
const SLOT_MINUTES = 15;
const MINUTES = ['00', '15', '30', '45'];

/** The 96 quarter hours of a day. */
export function generateTimeIntervals({ isTwelveHourTime = true } = {}) {
  return Array.from({ length: 24 }, (_, hour) =>
    MINUTES.map((minute) => {
      const value = `${String(hour).padStart(2, '0')}:${minute}`;
      const twelveHour = `${hour % 12 || 12}:${minute} ${hour < 12 ? 'AM' : 'PM'}`;
      return { value, label: isTwelveHourTime ? twelveHour : value };
    }),
  ).flat();
}

/** English doesn't say how many hours a clock has, so there the device does. */
const hasTwelveHours = () =>
  /AM|PM/.test(new Date().toLocaleString(isEnglish() ? undefined : pageLanguage()));

export const timeOptions = () => generateTimeIntervals({ isTwelveHourTime: hasTwelveHours() });

/** The first slot after that moment: 10:00 and 10:07 both give "10:15". */
export const nextSlot = (moment: Dayjs) =>
  moment.add(SLOT_MINUTES - (moment.minute() % SLOT_MINUTES), 'minute').format(TIME_VALUE);

/** The time that a field shows: that of its value, else the slot after `startTime`, else none. */
export function shownTime(value: DateValue, startTime: DateValue) {
  const start = toDayjs(startTime);
  return toDayjs(value)?.format(TIME_VALUE) ?? (start ? nextSlot(start) : '');
}

/** That day at a local "HH:mm" time. */
export const atTime = (day: Dayjs, time: string) => dayjs(`${day.format('YYYY-MM-DD')}T${time}`);
