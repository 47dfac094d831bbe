import { localEventTime } from 'app/_helpers/hooks/formatTime';
import { ATTENDING } from 'app/vantor/hooks/posts/mutations/withAnswer';
import type { EventDatetimeValue } from '../EventDatetime/EventDatetimeValue';
import { getLockoutDatetime } from '../EventDatetime/getLockoutDatetime';
import type { ViewerInputValue } from './ViewerInputValue';

/** An event's remaining capacity, as it applies to the current reader. */
export function getCapacity({ viewer_input, max_responses, total_attending }: ViewerInputValue) {
  const hasLimit = (max_responses ?? '') !== '';
  // The limit doesn't apply to a reader who is already attending.
  const applies = hasLimit && viewer_input !== ATTENDING;
  const seatsLeft = applies ? Number(max_responses) - (total_attending ?? 0) : Infinity;
  return { hasLimit, isLimited: applies, seatsLeft, isFull: seatsLeft <= 0 };
}

/** The status that servers give to an event that is over. */
export const PAST_EVENT = 'Past event';

/** An all-day event is over when its last day has ended here, wherever it was made. */
export function isEventOver(event: EventDatetimeValue | null, status: unknown, now: number) {
  if (!event?.allDayChecked) return status === PAST_EVENT;
  const lastDay = localEventTime(event.end_datetime ?? event.start_datetime, event);
  return lastDay.endOf('day').valueOf() < now;
}

interface Answered {
  event: EventDatetimeValue | null;
  answer: unknown;
  /** In milliseconds. */
  now: number;
}

/** Which of the two answers to an event can't be given any more. */
export function getLockouts({ event, answer, now }: Answered) {
  if (!event) return { isAttendingLocked: false, isDecliningLocked: false };
  const isOver = (unixDiffOrTimestamp: number | null | undefined) => {
    const startUnixTimestamp = event.start_datetime;
    const moment = getLockoutDatetime({ startUnixTimestamp, unixDiffOrTimestamp });
    return Boolean(moment) && Number(moment) <= now;
  };
  return {
    isAttendingLocked:
      event.attendanceLockout === true && isOver(event.attendanceLockout_datetime ?? 0),
    isDecliningLocked:
      event.lockout === true && answer === ATTENDING && isOver(event.lockout_datetime),
  };
}
