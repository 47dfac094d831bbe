import type { Dayjs } from 'dayjs';
import { ordinal } from './ordinal';
import type { RecurringRule } from './RecurringRule';
import { findPreset } from './repeatOptions';

const recurringToRepeatMap = { daily: 'day', weekly: 'week', monthly: 'month', yearly: 'year' };

const plural = (count: number | string, noun: string) => (Number(count) === 1 ? noun : `${noun}s`);

function appendRunUntilText({ text, count, until }: RecurringRule & { text: string }) {
  if (count) return `${text} Run until it reaches ${count} ${plural(count, 'occurrence')};`;
  return until ? `${text} Run until: ${until};` : text;
}

/** On which days of its period an event takes place. */
function daysOf({ repeat, weekDays, month, day }: RecurringRule) {
  if (repeat === 'weekly') return weekDays;
  if (repeat === 'monthly') return day && ordinal(day);
  return repeat === 'yearly' && month && day && `${month} ${ordinal(day)}`;
}

/** A rule in one line; empty for an event that doesn't repeat. */
export function describeRule(recurring: RecurringRule | string | null | undefined, start: Dayjs) {
  if (typeof recurring !== 'object' || recurring === null) return '';
  const { count, until, ...rule } = recurring;
  const usual = findPreset(rule, start)?.label;
  if (usual) {
    const text = `Repeats ${usual.charAt(0).toLowerCase()}${usual.slice(1)};`;
    return appendRunUntilText({ text, count, until });
  }
  const { repeat, interval } = rule;
  if (!repeat || !interval || !(repeat in recurringToRepeatMap)) return '';
  const unit = `${repeat.charAt(0).toUpperCase()}${repeat.slice(1)}`;
  const period = `${interval} ${plural(interval, recurringToRepeatMap[repeat])}`;
  const days = daysOf(rule);
  const text = `Recurring ${unit}; Repeat every ${period}${days ? ` on ${days}` : ''};`;
  return appendRunUntilText({ text, count, until });
}
