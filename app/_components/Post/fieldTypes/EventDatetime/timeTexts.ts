import { deviceZoneAt } from 'app/_helpers/hooks/formatTime';
import type { Dayjs } from 'dayjs';

export const DATE_FORMAT = 'dddd MMMM DD, YYYY';
const TIME_FORMAT = 'h:mm A';

interface EventEnds {
  momentStartDate: Dayjs;
  momentEndDate: Dayjs;
  isSameDay: boolean;
  allDayChecked?: boolean;
}

/** The time shown under the start date. Includes the end time for a same-day event. */
export function formatLeftTime(event: EventEnds) {
  const { momentStartDate: start, momentEndDate: end, isSameDay, allDayChecked } = event;
  if (allDayChecked) return '';
  const span = isSameDay && !end.isSame(start) ? ` - ${end.format(TIME_FORMAT)}` : '';
  return `${start.format(TIME_FORMAT)}${span} ${deviceZoneAt(start)}`;
}

/** The time under the date on which a longer event ends. */
export function formatRightTime({
  momentEndDate: end,
  allDayChecked,
}: Pick<EventEnds, 'momentEndDate' | 'allDayChecked'>) {
  return allDayChecked ? '' : `${end.format(TIME_FORMAT)} ${deviceZoneAt(end)}`;
}
