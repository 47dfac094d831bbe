import { atTime } from 'app/_components/FormElements/DateTime/times';
import type { PhraseId } from 'app/_translate';
import type { Dayjs } from 'dayjs';

/** The times that the schedule dialog proposes, in the device's zone. */
export function presetTimes(now: Dayjs): { labelId: PhraseId; time: Dayjs }[] {
  const tomorrow = now.add(1, 'day');
  const isoWeekday = now.day() || 7;
  const monday = now.add(8 - isoWeekday, 'day');
  return [
    { labelId: 'schedule_tomorrow_morning', time: atTime(tomorrow, '08:00') },
    { labelId: 'schedule_tomorrow_afternoon', time: atTime(tomorrow, '13:00') },
    { labelId: 'schedule_monday_morning', time: atTime(monday, '08:00') },
  ];
}
