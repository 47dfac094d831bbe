import { useTranslation } from 'app/_translate/TranslationContext';
import type { Dayjs } from 'dayjs';
import { ValueLine } from '../../ValueLine';
import { describeRule } from './describeRule';
import type { RecurringRule } from './RecurringRule';

interface CustomRepeatProps {
  recurring: RecurringRule | 'none';
  startDatetime: Dayjs;
  /** Named after the rule. */
  timeZone?: string;
}

/** A one-line summary of an event's recurrence. Renders nothing for a one-off event. */
export function CustomRepeat({ recurring, startDatetime, timeZone }: CustomRepeatProps) {
  const text = describeRule(recurring, startDatetime, useTranslation().translate);
  return text ? <ValueLine>{timeZone ? `${text} (${timeZone})` : text}</ValueLine> : null;
}
