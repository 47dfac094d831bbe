import { dayjs } from 'app/_helpers/dayjs';
import type { EventDatetimeValue } from '../EventDatetimeValue';
import type { RecurringRule } from './RecurringRule';
import { DAY_FORMAT } from './RepeatEnds/repeatEnd';

type EventTimes = Pick<EventDatetimeValue, 'start_datetime' | 'recurring'>;

const ruleOf = ({ recurring }: EventTimes): RecurringRule | null =>
  typeof recurring === 'object' ? recurring : null;

const dayOf = ({ start_datetime }: EventTimes) => dayjs.unix(start_datetime).startOf('day');

/** Whether the rule's last day has passed when the event takes place. */
export function endsBeforeStart(event: EventTimes) {
  const { until, count } = ruleOf(event) ?? {};
  return Boolean(until && !count) && dayOf(event).isAfter(dayjs(until));
}

/**
 * An event that moves past the last day of its series takes that day along. `chosen` is the event
 * as it was when its rule was set, so that moving back restores the rule.
 */
export function carryLastDay<Event extends EventTimes>(event: Event, chosen: EventTimes): Event {
  const { recurring } = chosen;
  if (!endsBeforeStart({ ...event, recurring })) return { ...event, recurring };
  const distance = dayOf(event).diff(dayOf(chosen), 'day');
  const until = dayjs(ruleOf(chosen)?.until).add(distance, 'day').format(DAY_FORMAT);
  return { ...event, recurring: { ...ruleOf(chosen), until } };
}

/** Whether a changed series may have no place for some of its later occurrences. */
export function canDropOccurrences(before: EventTimes, after: EventTimes) {
  const [old, next] = [ruleOf(before), ruleOf(after)];
  if (!old || !next) return Boolean(old);
  const { count: oldCount, until: oldEnd, ...oldPattern } = old;
  const { count, until, ...pattern } = next;
  if (!dayOf(before).isSame(dayOf(after))) return true;
  if (JSON.stringify(oldPattern) !== JSON.stringify(pattern)) return true;
  if (count && oldCount) return Number(count) < Number(oldCount);
  return !until || !oldEnd || until < oldEnd;
}
