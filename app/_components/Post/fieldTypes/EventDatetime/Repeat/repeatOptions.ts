import type { Dayjs } from 'dayjs';
import { ordinal } from './ordinal';
import type { RecurringRule } from './RecurringRule';

interface RepeatOption {
  /** The rule as JSON. It is compared as a string, so key order matters. */
  value: string;
  label: string;
}

const option = (rule: RecurringRule, label: string): RepeatOption => ({
  value: JSON.stringify(rule),
  label,
});

/** "MO" to "SU". */
export const dayCode = (date: Dayjs) => date.format('dd').toUpperCase();

/** Recurrence presets for an event that starts on the given day. */
export function repeatOptions(start: Dayjs): RepeatOption[] {
  const day = start.format('D');
  const month = start.format('MMMM');
  const weekDays = dayCode(start);
  return [
    { value: 'none', label: 'Does not repeat' },
    option({ repeat: 'daily', interval: 1 }, 'Daily'),
    option({ repeat: 'weekly', interval: 1, weekDays }, `Weekly on ${start.format('dddd')}`),
    option({ day, repeat: 'monthly', interval: 1 }, `Monthly on ${day} day of month`),
    option({ day, month, repeat: 'yearly', interval: 1 }, `Yearly on ${month} ${ordinal(day)}`),
    option(
      { repeat: 'weekly', interval: 1, weekDays: 'MO,TU,WE,TH,FR' },
      'Every weekday (Monday to Friday)',
    ),
    { value: 'custom', label: 'Custom' },
  ];
}

/** The preset that equals a rule, whatever its end. */
export function findPreset({ count: _, until: __, ...rule }: RecurringRule, start: Dayjs) {
  const value = JSON.stringify(rule);
  return repeatOptions(start).find((preset) => preset.value === value);
}
