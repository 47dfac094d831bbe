import { localEventTime } from 'app/_helpers/hooks/formatTime';
import { formatDate, formatSpan, isEnglish } from 'app/_helpers/localDate';
import type { EventTimes } from 'app/vantor/hooks/posts/ListedPost';

const DAY = 'ddd MMM D';

/**
 * Formats an event's date on one line. The end shows if on the same day (all-day: same month). An
 * impossible date is empty.
 */
export function eventDate(event: EventTimes): string {
  const start = localEventTime(event.start_datetime, event);
  if (!start.isValid()) return '';
  const end = event.end_datetime ? localEventTime(event.end_datetime, event) : start;
  const isOneDay = start.isSame(end, 'day');
  const { allDayChecked, end_datetime } = event;
  const isEndShown = allDayChecked
    ? !isOneDay && start.isSame(end, 'month')
    : isOneDay && end_datetime;
  const format = allDayChecked ? `${DAY}, YYYY` : `${DAY}, YYYY h:mm A`;
  if (!isEndShown) return formatDate(start, format);
  if (!isEnglish()) return formatSpan(start, end, format);
  return allDayChecked
    ? `${start.format(DAY)} - ${end.format('D')}, ${start.format('YYYY')}`
    : `${start.format(format)} - ${end.format('h:mm A')}`;
}
