export type RepeatUnit = 'daily' | 'weekly' | 'monthly' | 'yearly';

/** An event's recurrence rule. Numbers may arrive as strings. */
export interface RecurringRule {
  repeat?: RepeatUnit;
  interval?: number | string;
  /** "MO,WE" */
  weekDays?: string;
  /** Day of the month. */
  day?: number | string;
  /** Full English name, such as "June". */
  month?: string;
  /** Number of occurrences. */
  count?: number | string | null;
  /** The last date, as "2030-12-31". */
  until?: string | null;
}
