const HOUR = 60;
const NOT_CHOSEN = -1;

export const options = [
  { value: NOT_CHOSEN, label: 'Select alert' },
  { value: 0, label: 'At the time of event' },
  { value: 5, label: '5 minutes before event' },
  { value: 15, label: '15 minutes before event' },
  { value: 30, label: '30 minutes before event' },
  { value: 60, label: '1 hour before event' },
  { value: 120, label: '2 hours before event' },
  { value: 1440, label: '1 day before event' },
  { value: 2880, label: '2 days before event' },
  { value: 'custom', label: 'Custom hours before event' },
];

const optionKeys = options.map(({ value }) => value);

/** Minutes before the start. Null stands for an invalid saved number. */
export type ReminderModel = (number | null)[];

export interface ReminderEntry {
  type: 'empty' | 'custom' | 'predefined';
  /** Hours in a custom row, minutes in the others. */
  value: number | null;
  error: { message: string } | null;
}

export const DEFAULT_VALUE: ReminderEntry = { type: 'empty', value: NOT_CHOSEN, error: null };

export const getNewState = ({ model }: { model?: ReminderModel }) =>
  model?.map(toRow) ?? [DEFAULT_VALUE];

function toRow(minutes: number | null): ReminderEntry {
  if (minutes === null || Number.isNaN(minutes))
    return { type: 'custom', value: null, error: null };
  if (optionKeys.includes(minutes)) return { type: 'predefined', value: minutes, error: null };
  if (minutes % HOUR === 0) return { type: 'custom', value: minutes / HOUR, error: null };
  return { type: 'empty', value: null, error: { message: `"${minutes}" is an invalid reminder` } };
}

export const getNewModel = ({ reminders }: { reminders: ReminderEntry[] }): ReminderModel =>
  reminders.map(({ type, value }) => (type === 'custom' ? (value ?? 0) * HOUR : value));

type Choice = Omit<ReminderEntry, 'error'>;

function hasDuplicateReminder({ type, value }: Choice, others: ReminderEntry[]) {
  const isChosen = type === 'custom' ? Boolean(value) : value !== NOT_CHOSEN;
  return isChosen && others.some((row) => row.type === type && row.value === value);
}

function setRow(rows: ReminderEntry[], index: number, choice: Choice) {
  const isDuplicate = hasDuplicateReminder(
    choice,
    rows.filter((_, at) => at !== index),
  );
  const error = isDuplicate ? { message: 'Duplicate Reminder' } : null;
  return rows.map((row, at) => (at === index ? { ...choice, error } : row));
}

export const chooseOption = (rows: ReminderEntry[], index: number, option: unknown) =>
  setRow(
    rows,
    index,
    option === 'custom'
      ? { type: 'custom', value: null }
      : { type: 'predefined', value: Number(option) },
  );

export function typeHours(rows: ReminderEntry[], index: number, text: string) {
  const hours = Number.parseInt(text, 10);
  return setRow(rows, index, { type: 'custom', value: Number.isNaN(hours) ? null : hours });
}

/** Turns typed hours into the option that means the same, if there is one. */
export function settleHours(rows: ReminderEntry[], index: number) {
  const minutes = (rows[index]?.value ?? 0) * HOUR;
  return optionKeys.includes(minutes) ? chooseOption(rows, index, minutes) : rows;
}
