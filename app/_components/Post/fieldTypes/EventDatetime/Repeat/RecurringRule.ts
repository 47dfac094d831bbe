/** How often an event takes place. Numbers may come as texts. */
export interface RecurringRule {
  repeat?: 'daily' | 'weekly' | 'monthly' | 'yearly';
  interval?: number | string;
  /** "MO,WE" */
  weekDays?: string;
  /** Of the month. */
  day?: number | string;
  /** In English and in full. */
  month?: string;
  /** After so many times the event is over. */
  count?: number | string | null;
  /** The last date, as "2030-12-31". */
  until?: string | null;
}
