/*
 * Puts a recurring rule into words for people to read. The end is split off first, then the rest
 * is either matched to a preset of the start day or described piece by piece. The end is added
 * last, and only if there is a text to add it to.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { formatDate, isEnglish } from 'app/_helpers/localDate';
import type { TranslateFunction } from 'app/_translate/translator';
import type { Dayjs } from 'dayjs';
import { dayOfYear, ordinal, weekdayName } from './dayNames';
import type { RecurringRule } from './RecurringRule';
import { DAY_FORMAT } from './RepeatEnds/repeatEnd';
import { findPreset, presetLabel } from './repeatOptions';

const PERIODS = {
  daily: 'repeat_every_day',
  weekly: 'repeat_every_week',
  monthly: 'repeat_every_month',
  yearly: 'repeat_every_year',
} as const;

/** A rule that is no preset, and on which days of its period the event takes place. */
function describeCustom(
  { repeat, interval, weekDays, month, day }: RecurringRule,
  translate: TranslateFunction,
) {
  // An empty or zero interval gives no text, and neither does a unit without a phrase in
  // `PERIODS`.
  if (!repeat || !interval || !(repeat in PERIODS)) return '';
  const rule = translate(PERIODS[repeat], { smart_count: Number(interval) });
  if (repeat === 'weekly' && weekDays) {
    const days = weekDays.split(',').map(weekdayName);
    return translate('series_rule_days', { rule, days: days.join(isEnglish() ? ',' : ', ') });
  }
  if (repeat === 'monthly' && day) return translate('series_rule_day', { rule, day: ordinal(day) });
  if (repeat === 'yearly' && month && day)
    return translate('series_rule_days', { rule, days: dayOfYear(month, day) });
  return translate('series_rule', { rule });
}

/** A rule in one line; empty for an event that doesn't repeat. */
export function describeRule(
  recurring: RecurringRule | string | null | undefined,
  start: Dayjs,
  translate: TranslateFunction,
) {
  if (typeof recurring !== 'object' || recurring === null) return '';
  const { count, until, ...custom } = recurring;
  const preset = findPreset(custom, start);
  const usual = preset && presetLabel(preset, translate);
  // The label stands inside a sentence here, so only its first letter is lowered: "Weekly on
  // Wednesday" gives "weekly on Wednesday".
  const rule = usual
    ? translate('series_rule_repeats', { rule: usual.charAt(0).toLowerCase() + usual.slice(1) })
    : describeCustom(custom, translate);
  // A count wins over a last day if a rule has both.
  if (rule && count) return translate('series_rule_count', { rule, smart_count: Number(count) });
  if (!rule || !until) return rule;
  const date = isEnglish() ? until : formatDate(dayjs(until), DAY_FORMAT);
  return translate('series_rule_until', { rule, date });
}
