import { localEventTime } from 'app/_helpers/hooks/formatTime';
import type { EventTimes } from 'app/vantor/hooks/posts/ListedPost';

const DAY = 'ddd MMM D';

/** Formats an event's date on one line. The end shows if on the same day (all-day: same month). */
export function eventDate(event: EventTimes): string {
  const start = localEventTime(event.start_datetime, event);
  const end = event.end_datetime ? localEventTime(event.end_datetime, event) : start;
  const isOneDay = start.isSame(end, 'day');
  if (event.allDayChecked) {
    return !isOneDay && start.isSame(end, 'month')
      ? `${start.format(DAY)} - ${end.format('D')}, ${start.format('YYYY')}`
      : start.format(`${DAY}, YYYY`);
  }
  const from = start.format(`${DAY}, YYYY h:mm A`);
  return isOneDay && event.end_datetime ? `${from} - ${end.format('h:mm A')}` : from;
}
