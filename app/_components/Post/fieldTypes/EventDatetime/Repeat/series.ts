import { dayjs } from 'app/_helpers/dayjs';
import { clockAt } from 'app/_helpers/zoneClock';
import { type EventDatetimeValue, zoneOf } from '../EventDatetimeValue';
import type { RecurringRule } from './RecurringRule';
import { DAY_FORMAT } from './RepeatEnds/repeatEnd';
import { findPreset } from './repeatOptions';

type EventTimes = Pick<EventDatetimeValue, 'start_datetime' | 'recurring' | 'creator_timezone'>;

const ruleOf = ({ recurring }: EventTimes): RecurringRule | null =>
  typeof recurring === 'object' ? recurring : null;

const dayOf = (event: EventTimes) => clockAt(event.start_datetime, zoneOf(event)).startOf('day');

/** Whether the rule's last day has passed when the event takes place. */
export function endsBeforeStart(event: EventTimes) {
  const { until, count } = ruleOf(event) ?? {};
  return Boolean(until && !count) && dayOf(event).isAfter(dayjs.utc(until));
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

/** The days of a series, whatever its end. A preset such as "weekly on Monday" moves with the event. */
function patternOf(event: EventTimes) {
  const { count: _, until: __, ...rule } = ruleOf(event) ?? {};
  return [JSON.stringify(rule), findPreset(rule, dayOf(event))?.id];
}

/** Whether a changed series leaves out some of its later dates. If it only moves, they move along. */
export function canDropOccurrences(before: EventTimes, after: EventTimes) {
  const [old, next] = [ruleOf(before), ruleOf(after)];
  if (!old || !next) return Boolean(old);
  const [rule, preset] = patternOf(before);
  const [newRule, newPreset] = patternOf(after);
  if (rule !== newRule && (!preset || preset !== newPreset)) return true;
  if (next.count && old.count) return Number(next.count) < Number(old.count);
  if (!next.until || !old.until) return true;
  const distance = dayOf(after).diff(dayOf(before), 'day');
  return dayjs(next.until).isBefore(dayjs(old.until).add(distance, 'day'));
}
