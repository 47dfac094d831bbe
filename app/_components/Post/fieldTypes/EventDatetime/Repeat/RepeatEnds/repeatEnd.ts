import { dayjs } from 'app/_helpers/dayjs';
import type { Dayjs } from 'dayjs';
import type { RecurringRule, RepeatUnit } from '../RecurringRule';

export const DAY_FORMAT = 'YYYY-MM-DD';

/** The default and the largest number of occurrences. */
export const repeatCountMap = {
  daily: { count: 30, max: 365, unit: 'day' },
  weekly: { count: 13, max: 52, unit: 'week' },
  monthly: { count: 12, max: 36, unit: 'month' },
  yearly: { count: 5, max: 10, unit: 'year' },
} as const;

type EndsType = 'until' | 'count';

/** One of the two is set and the other null. */
export type RepeatEnd = Required<Pick<RecurringRule, EndsType>>;

/** Holds a value for both kinds of end, so that switching back restores it. */
export interface EndChoice {
  repeat: RepeatUnit;
  endsType: EndsType;
  count: number | string;
  until: string;
}

function getDefaultState(repeat: RepeatUnit, start: Dayjs) {
  const { count, unit } = repeatCountMap[repeat];
  return { repeat, count, until: start.add(count, unit).format(DAY_FORMAT) };
}

/** What to show for a rule: its own end, else what was shown before, else the unit's defaults. */
export function endChoiceOf(rule: RecurringRule, start: Dayjs, previous?: EndChoice): EndChoice {
  const { repeat = 'weekly', count = null, until } = rule;
  const kept =
    previous?.repeat === repeat
      ? previous
      : { endsType: previous?.endsType ?? 'until', ...getDefaultState(repeat, start) };
  const choice: EndChoice = until
    ? { ...kept, endsType: 'until', until: dayjs(until).format(DAY_FORMAT) }
    : kept;
  return count === null ? choice : { ...choice, endsType: 'count', count };
}

export const endOf = ({ endsType, count, until }: EndChoice): RepeatEnd =>
  endsType === 'count' ? { until: null, count } : { until, count: null };
