import { deviceZoneAt } from 'app/_helpers/hooks/formatTime';
import { formatDate } from 'app/_helpers/localDate';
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
  const span = isSameDay && !end.isSame(start) ? ` - ${formatDate(end, TIME_FORMAT)}` : '';
  return `${formatDate(start, TIME_FORMAT)}${span} ${deviceZoneAt(start)}`;
}

/** The time under the date on which a longer event ends. */
export function formatRightTime({
  momentEndDate: end,
  allDayChecked,
}: Pick<EventEnds, 'momentEndDate' | 'allDayChecked'>) {
  return allDayChecked ? '' : `${formatDate(end, TIME_FORMAT)} ${deviceZoneAt(end)}`;
}
