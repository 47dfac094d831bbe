import type { Dayjs } from 'dayjs';
import { ValueLine } from '../../ValueLine';
import { describeRule } from './describeRule';
import type { RecurringRule } from './RecurringRule';

interface CustomRepeatProps {
  recurring: RecurringRule | 'none';
  startDatetime: Dayjs;
}

/** How an event repeats, in a line; nothing if it doesn't. */
export function CustomRepeat({ recurring, startDatetime }: CustomRepeatProps) {
  const text = describeRule(recurring, startDatetime);
  return text ? <ValueLine>{text}</ValueLine> : null;
}
