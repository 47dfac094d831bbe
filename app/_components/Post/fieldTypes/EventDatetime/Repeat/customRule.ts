import type { Dayjs } from 'dayjs';
import { dayCode, daysOfWeek } from './dayNames';
import type { RecurringRule, RepeatUnit } from './RecurringRule';

/** The rule that the custom dialog opens with after "Custom" was chosen. */
export const startingRule = (rule: RecurringRule | 'none'): RecurringRule =>
  rule !== 'none' && rule.repeat === 'weekly' && Number(rule.interval) === 1
    ? rule
    : { repeat: 'weekly', interval: 1 };

/** Fills in the days that the rule's unit needs from the event's start. Keeps the key order. */
export function withUnitSettings(rule: RecurringRule, start: Dayjs): RecurringRule {
  switch (rule.repeat) {
    case 'weekly':
      return { ...rule, weekDays: rule.weekDays || dayCode(start) };
    case 'monthly':
      return { ...rule, day: start.date() };
    case 'yearly':
      return { ...rule, day: start.date(), month: start.format('MMMM') };
    default:
      return rule;
  }
}

/** Drops the old unit's days and end; the end section then writes the new unit's default. */
export function changeUnit(rule: RecurringRule, repeat: RepeatUnit, start: Dayjs) {
  const { weekDays: _weekDays, day: _day, month: _month, ...rest } = rule;
  return withUnitSettings({ ...rest, repeat, until: null, count: null }, start);
}

export function toggleWeekDay(rule: RecurringRule, code: string): RecurringRule {
  const chosen = rule.weekDays?.split(',') ?? [];
  const days = daysOfWeek.filter((day) => chosen.includes(day) !== (day === code));
  return { ...rule, weekDays: days.join(',') };
}

/** Brings typed numbers into range. Valid ones stay as they were typed. */
export function clampNumbers(rule: RecurringRule, start: Dayjs): RecurringRule {
  const clamp = (typed: RecurringRule['day'], max: number) => {
    const valid = Math.min(Math.max(Math.trunc(Number(typed)) || 1, 1), max);
    return String(valid) === typed ? typed : valid;
  };
  return {
    ...rule,
    interval: clamp(rule.interval, Number.MAX_SAFE_INTEGER),
    ...(rule.repeat === 'monthly' && { day: clamp(rule.day, start.daysInMonth()) }),
  };
}

/**
 * Where the event must move to fall on the rule's first day, at the same local time: within its
 * week or month, or to the next day that fits if that one has passed.
 */
export function firstDay({ repeat, weekDays = '', day }: RecurringRule, start: Dayjs, now: Dayjs) {
  if (repeat !== 'weekly' && repeat !== 'monthly') return start;
  // Weeks run from Sunday (0) to Saturday.
  const weekday = (daysOfWeek.indexOf(weekDays.slice(0, 2)) + 1) % daysOfWeek.length;
  const fits = (date: Dayjs) =>
    repeat === 'weekly' ? weekDays.includes(dayCode(date)) : date.date() === Number(day);
  // An event that has begun already only moves forward.
  const earliest = now.isBefore(start) ? now : start;
  let first = repeat === 'weekly' ? start.day(weekday) : start.date(Number(day));
  while (first.isBefore(earliest) || !fits(first)) first = first.add(1, 'day');
  return first;
}
