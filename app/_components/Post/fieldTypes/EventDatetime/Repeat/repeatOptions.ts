import { formatDate } from 'app/_helpers/localDate';
import type { PhraseId } from 'app/_translate';
import type { TranslateFunction } from 'app/_translate/translator';
import type { Dayjs } from 'dayjs';
import { dayCode, dayOfYear } from './dayNames';
import type { RecurringRule } from './RecurringRule';

interface Preset {
  /** The rule as JSON. It is compared as a string, so key order matters. */
  value: string;
  id: PhraseId;
  /** The day that the phrase names. */
  day?: string;
}

const preset = (rule: RecurringRule, id: PhraseId, day?: string): Preset => ({
  value: JSON.stringify(rule),
  id,
  day,
});

/** Recurrence presets for an event that starts on the given day. */
function presetsFor(start: Dayjs): Preset[] {
  const day = start.format('D');
  const month = start.format('MMMM');
  const weekDays = dayCode(start);
  return [
    preset({ repeat: 'daily', interval: 1 }, 'repeat_daily'),
    preset({ repeat: 'weekly', interval: 1, weekDays }, 'repeat_weekly', formatDate(start, 'dddd')),
    preset({ day, repeat: 'monthly', interval: 1 }, 'repeat_monthly', day),
    preset({ day, month, repeat: 'yearly', interval: 1 }, 'repeat_yearly', dayOfYear(month, day)),
    preset({ repeat: 'weekly', interval: 1, weekDays: 'MO,TU,WE,TH,FR' }, 'repeat_weekdays'),
  ];
}

export const presetLabel = ({ id, day }: Preset, translate: TranslateFunction) =>
  translate(id, { day });

export const repeatOptions = (start: Dayjs, translate: TranslateFunction) => [
  { value: 'none', label: translate('repeat_never') },
  ...presetsFor(start).map((one) => ({ value: one.value, label: presetLabel(one, translate) })),
  { value: 'custom', label: translate('repeat_custom') },
];

/** The preset that equals a rule, whatever its end. */
export function findPreset({ count: _, until: __, ...rule }: RecurringRule, start: Dayjs) {
  const value = JSON.stringify(rule);
  return presetsFor(start).find((one) => one.value === value);
}
