import { dayjs } from 'app/_helpers/dayjs';

const QUARTER_HOUR = 15;
const LAST_HOUR = 23;

/** The end is inclusive. */
export interface DraggedRange {
  start: Date;
  end: Date;
}

/** Several days make an all-day event; one day makes an hour from the next quarter of an hour. */
export function newEventTime(range: DraggedRange, now = dayjs()) {
  let start = dayjs(range.start);
  let end = dayjs(range.end);
  const allDayChecked = !start.isSame(end, 'day');
  if (allDayChecked) {
    end = end.startOf('day');
  } else if (now.hour() !== LAST_HOUR) {
    start = start.hour(now.hour()).minute(Math.ceil(now.minute() / QUARTER_HOUR) * QUARTER_HOUR);
    end = start.add(1, 'hour');
  }
  return {
    start_datetime: start.unix(),
    end_datetime: end.unix(),
    reminders: [-1],
    allDayChecked,
    creator_timezone: dayjs.tz.guess(),
  };
}
