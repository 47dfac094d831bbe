/*
 * Holds the rules for reminder rows as pure functions over arrays. `getNewState` turns saved
 * minutes into rows and `getNewModel` turns rows into minutes. In between, choosing an option or
 * typing hours replaces one row by way of `setRow`, which also looks for duplicates. Typed hours
 * stay custom until `settleHours` is called for their row.
 */
import type { PhraseId } from 'app/_translate';
import type { TranslateFunction } from 'app/_translate/translator';

const HOUR = 60;
/**
 * Also the value of the first option, so a saved -1 comes back as a 'predefined' row.
 */
const NOT_CHOSEN = -1;

/**
 * In the order in which the select lists them. Adding a number here also changes how saved and
 * typed reminders of that length are shown.
 */
const options: { value: number | 'custom'; id: PhraseId; smart_count?: number }[] = [
  { value: NOT_CHOSEN, id: 'reminder_choose' },
  { value: 0, id: 'reminder_at_start' },
  { value: 5, id: 'reminder_minutes_before', smart_count: 5 },
  { value: 15, id: 'reminder_minutes_before', smart_count: 15 },
  { value: 30, id: 'reminder_minutes_before', smart_count: 30 },
  { value: 60, id: 'reminder_hours_before', smart_count: 1 },
  { value: 120, id: 'reminder_hours_before', smart_count: 2 },
  { value: 1440, id: 'reminder_days_before', smart_count: 1 },
  { value: 2880, id: 'reminder_days_before', smart_count: 2 },
  { value: 'custom', id: 'reminder_custom' },
];

export const reminderOptions = (translate: TranslateFunction) =>
  options.map(({ value, id, smart_count }) => ({ value, label: translate(id, { smart_count }) }));

/**
 * Compared strictly, so 120 is found but "120" is not.
 */
const optionKeys: unknown[] = options.map(({ value }) => value);

/** Minutes before the start. Null stands for an invalid saved number. */
export type ReminderModel = (number | null)[];

export interface ReminderEntry {
  type: 'empty' | 'custom' | 'predefined';
  /** Hours in a custom row, minutes in the others. */
  value: number | null;
  /**
   * Set for the edited row alone; a new choice in the row replaces it.
   */
  error: { id: PhraseId; minutes?: number } | null;
}

/**
 * One object shared by new rows, so rows must be replaced and never changed in place.
 */
export const DEFAULT_VALUE: ReminderEntry = { type: 'empty', value: NOT_CHOSEN, error: null };

export const getNewState = ({ model }: { model?: ReminderModel }) =>
  model?.map(toRow) ?? [DEFAULT_VALUE];

function toRow(minutes: number | null): ReminderEntry {
  // Has to come first: null % 60 is 0, which would pass below as whole hours.
  if (minutes === null || Number.isNaN(minutes))
    return { type: 'custom', value: null, error: null };
  // Goes before the hours, or 120 would show as 2 custom hours instead of its option.
  if (optionKeys.includes(minutes)) return { type: 'predefined', value: minutes, error: null };
  if (minutes % HOUR === 0) return { type: 'custom', value: minutes / HOUR, error: null };
  return { type: 'empty', value: null, error: { id: 'reminder_invalid', minutes } };
}

/**
 * Custom hours become minutes, with empty ones as 0. Other values pass unchanged, including -1 and
 * null.
 */
export const getNewModel = ({ reminders }: { reminders: ReminderEntry[] }): ReminderModel =>
  reminders.map(({ type, value }) => (type === 'custom' ? (value ?? 0) * HOUR : value));

type Choice = Omit<ReminderEntry, 'error'>;

function hasDuplicateReminder({ type, value }: Choice, others: ReminderEntry[]) {
  // Custom rows with empty or zero hours, and rows without a choice, may occur more than once.
  const isChosen = type === 'custom' ? Boolean(value) : value !== NOT_CHOSEN;
  // The type has to match as well, since 5 may mean hours in one row and minutes in another.
  return isChosen && others.some((row) => row.type === type && row.value === value);
}

/**
 * Leaves the other rows as they are, errors included, and judges the edited one against them
 * without its own old value.
 */
function setRow(rows: ReminderEntry[], index: number, choice: Choice) {
  const isDuplicate = hasDuplicateReminder(
    choice,
    rows.filter((_, at) => at !== index),
  );
  const error = isDuplicate ? { id: 'reminder_duplicate' as const } : null;
  return rows.map((row, at) => (at === index ? { ...choice, error } : row));
}

/**
 * The option may arrive as text, and `Number` makes it comparable with the other rows.
 */
export const chooseOption = (rows: ReminderEntry[], index: number, option: unknown) =>
  setRow(
    rows,
    index,
    option === 'custom'
      ? { type: 'custom', value: null }
      : { type: 'predefined', value: Number(option) },
  );

/**
 * Whole hours are kept: "2.5" gives 2, "-3" gives 3, and text without a leading number gives null.
 */
export function typeHours(rows: ReminderEntry[], index: number, text: string) {
  // No reminder comes after the start.
  const hours = Math.abs(Number.parseInt(text, 10));
  return setRow(rows, index, { type: 'custom', value: Number.isNaN(hours) ? null : hours });
}

/** Turns typed hours into the option that means the same, if there is one. */
export function settleHours(rows: ReminderEntry[], index: number) {
  // Empty hours count as 0 minutes, which is the option "at start". 7 hours give 420, which is no
  // option, so the rows are returned as they were.
  const minutes = (rows[index]?.value ?? 0) * HOUR;
  // Going through `chooseOption` repeats the check for duplicates: 2 hours typed beside a row of
  // 120 minutes are first noticed here.
  return optionKeys.includes(minutes) ? chooseOption(rows, index, minutes) : rows;
}
